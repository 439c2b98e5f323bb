/** A file's name as words: "spaRoom_02.jpg" becomes "spa room 02 jpg". */
const wordsOf = (file: string): string =>
  file
    .replace(/([a-z])(?=[A-Z0-9])/g, '$1 ')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, ' ');

/**
 * Makes a look-up from what a file's name speaks of to what is drawn for it. The table gives the beginnings of words for each drawing;
 * the longest one that a name holds decides. Words that belong together are joined by a hyphen.
 */
export const meanings = <Drawing extends string>(table: Readonly<Record<Drawing, string>>): ((file: string) => Drawing | undefined) => {
  const entries = (Object.keys(table) as Drawing[]).flatMap((drawing) =>
    table[drawing].split(' ').map((word) => ({ word: word.replace('-', ' '), drawing })),
  );
  entries.sort((a, b) => b.word.length - a.word.length);
  return (file) => {
    const words = ` ${wordsOf(file)}`;
    return entries.find(({ word }) => words.includes(` ${word}`))?.drawing;
  };
};
