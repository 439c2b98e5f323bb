/** Items per column: a single one beside a pair, with the pair switching sides on each row. */
const PATTERN = [1, 2, 2, 1] as const;

export const masonry = <T>(items: readonly T[]): readonly (readonly T[])[] => {
  const columns: (readonly T[])[] = [];
  for (let at = 0; at < items.length; at += columns.at(-1)?.length ?? 1) {
    columns.push(items.slice(at, at + (PATTERN[columns.length % PATTERN.length] ?? 1)));
  }
  return columns;
};
