/** The number of letters in a text's longest word, by which styles shrink large text until the word fits on a line. */
export const longestWord = (text = ''): number => Math.max(...text.split(' ').map(({ length }) => length));
