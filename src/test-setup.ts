/** Parts of the app load others in the background: a test file ends once they are there. */
afterAll(() => vi.dynamicImportSettled(), 120_000);
