/** The test files of a worker share one browser window: what a test stores must not reach the next one. */
beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});

/** Nothing has a size here, so none ever changes. */
globalThis.ResizeObserver = class {
  observe = vi.fn();
  unobserve = vi.fn();
  disconnect = vi.fn();
};

/** Waits for pending lazy imports before a test file ends. */
afterAll(() => vi.dynamicImportSettled(), 120_000);
