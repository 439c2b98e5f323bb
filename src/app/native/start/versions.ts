import type { LatestVersionReply } from '../../services/api/version.service';

const COMPARATORS = new Map<string, (order: number) => boolean>([
  ['<', (order) => order < 0],
  ['<=', (order) => order <= 0],
  ['>', (order) => order > 0],
  ['>=', (order) => order >= 0],
  ...['=', '==', '==='].map((equal) => [equal, (order: number) => order === 0] as const),
  ...['!=', '!=='].map((unequal) => [unequal, (order: number) => order !== 0] as const),
]);

const numbersOf = (version: string): number[] => version.split('.').map((part) => parseInt(part, 10) || 0);

/** Compares two versions such as "4.4.10" and "4.5" with the given operator; a missing part counts as 0. */
export const compareVersions = (first: string, comparator: string, second: string): boolean => {
  const holds = COMPARATORS.get(comparator);
  if (!holds) throw new Error(`Invalid comparator. ${comparator}`);
  const [a, b] = [numbersOf(first), numbersOf(second)];
  const order = Array.from({ length: Math.max(a.length, b.length) }, (_, i) => (a[i] ?? 0) - (b[i] ?? 0));
  return holds(order.find((difference) => difference) ?? 0);
};

export type VersionStep = 'report' | 'forceUpdate' | 'optionalUpdate' | 'maintenance';

/** The action to take for the installed version. An optional update is offered only when no minimum (`recommended`) is set. */
export const versionStep = (
  { status, version }: LatestVersionReply,
  installed: string,
  storeHasNewer: boolean,
): VersionStep | undefined => {
  if (status === '0') return 'report';
  if (status === '2') return 'maintenance';
  const { latest, recommended } = version ?? {};
  if (status !== '1' || !latest) return undefined;
  if (compareVersions(installed, '>', latest)) return 'report';
  if (compareVersions(installed, '=', latest)) return undefined;
  if (recommended) return compareVersions(installed, '<', recommended) ? 'forceUpdate' : undefined;
  return storeHasNewer ? 'optionalUpdate' : undefined;
};
