/** Whether a navigation failed because the address leads to no screen. */
export const isUnknownAddress = (error: unknown): boolean => (error as { code?: number }).code === 4002;
