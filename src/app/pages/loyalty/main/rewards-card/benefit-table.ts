import type { LoyaltyRecord } from '../../../../configurations/model';

const TIERS = ['preferred', 'premium', 'elite', 'platinum'] as const;
const SHADED: readonly string[] = ['preferred', 'elite'];

/** The benefit table by header cells and rows. A tier with neither a title nor any benefit gets no column. */
export const benefitTable = ({ rewardsTableTitles = [], rewardsTableInfo = [] }: LoyaltyRecord) => {
  const [first, ...tierTitles] = rewardsTableTitles;
  const columns = TIERS.map((tier, i) => ({ tier, title: tierTitles.at(i) })).filter(
    ({ tier, title }) => !!title || rewardsTableInfo.some((row) => row[tier]),
  );
  return {
    titles: first ? [first, ...columns.map(({ title }) => title)] : [],
    rows: rewardsTableInfo.map((row) => ({
      label: row.label,
      cells: columns.map(({ tier }) => ({ value: row[tier], isShaded: SHADED.includes(tier) })),
    })),
  };
};
