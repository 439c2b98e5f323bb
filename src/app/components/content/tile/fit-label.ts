const measure = (words: HTMLElement): void => {
  const lines = [...words.children].flatMap((text) => {
    const range = document.createRange();
    range.selectNodeContents(text);
    return [...range.getClientRects()];
  });
  const wraps = lines.length > words.children.length;
  const { left, right } = words.getBoundingClientRect();
  const free = {
    left: wraps ? Math.min(...lines.map((line) => line.left)) - left : 0,
    right: wraps ? right - Math.max(...lines.map((line) => line.right)) : 0,
  };
  for (const [side, width] of Object.entries(free)) words.parentElement?.style.setProperty(`--free-${side}`, `${Math.max(0, width)}px`);
};

/** Keeps the label behind a tile's words as narrow as their longest line. Returns a function that ends this. */
export const fitLabel = (words: HTMLElement): (() => void) => {
  // The first text of a page loads the font, which changes the lines but not always the size of the element.
  const sizes = new ResizeObserver(() => void document.fonts.ready.then(() => measure(words)));
  sizes.observe(words);
  return () => sizes.disconnect();
};
