/** The number of letters in a text's longest word, by which styles shrink large text until the word fits on a line. */
export const longestWord = (text = ''): number => Math.max(...text.split(' ').map(({ length }) => length));

/** The same among words in capitals, which are wider. An "I", Latin or Greek, counts half. */
export const longestCapitals = (text: string): number =>
  Math.max(0, ...(text.match(/\S*\p{Lu}{2}\S*/gu) ?? []).map((word) => (word.length + word.replace(/[IΙ]/g, '').length) / 2));
