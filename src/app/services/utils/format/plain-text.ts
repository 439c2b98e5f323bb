/** The words of back-end HTML, for places that can't render it. */
export const plainText = (html?: string): string =>
  // Blocks would run into each other.
  new DOMParser().parseFromString((html ?? '').replace(/<(?=(p|br|div|li|h\d)\b)/gi, ' <'), 'text/html').body.textContent.trim();
