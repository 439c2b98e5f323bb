/** Whether a navigation failed because no route matches the URL. */
export const isUnknownAddress = (error: unknown): boolean => (error as { code?: number }).code === 4002;
