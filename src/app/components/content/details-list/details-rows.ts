import type { DetailsField } from '../../../configurations/model';
import { dateText } from '../../../services/utils/format/days';
import { propertyTime } from '../../../services/utils/format/property-time';

interface DetailsRow {
  readonly label: string;
  /** A flag shows as a tick or a cross. */
  readonly value: string | boolean;
}

/** Formats a Unix timestamp in seconds, or a date such as "2030-05-01", with the field's pattern; other text is returned unchanged. */
const formatDateValue = (value: string | number | true, pattern = 'MMM d, yyyy', offset?: string): string => {
  const text = String(value);
  return isNaN(Number(text)) ? dateText(text, pattern) || text : propertyTime(Number(text), pattern, offset);
};

/** The rows of a record: the listed fields that have a value, in the list's order. */
export const detailsRows = (fields: readonly DetailsField[], record: object, offset?: string): DetailsRow[] =>
  fields.flatMap(({ label, code, codeTwo, type, dateView }): DetailsRow[] => {
    const values = record as Readonly<Record<string, string | number | boolean | null | undefined>>;
    const value = values[code];
    if (type === 'boolean') return typeof value === 'boolean' ? [{ label, value }] : [];
    if (!value) return [];
    if (type === 'date') return [{ label, value: formatDateValue(value, dateView, offset) }];
    if (type === 'normal') return [{ label, value: String(value) }];
    const second = codeTwo && values[codeTwo];
    return second ? [{ label, value: `${String(value)} ${String(second)}` }] : [];
  });
