/** Waits for pending lazy imports before a test file ends. */
afterAll(() => vi.dynamicImportSettled(), 120_000);
