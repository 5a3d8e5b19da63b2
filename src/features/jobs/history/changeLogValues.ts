import { formatLocaleDateTime } from '@/core/texts/dates';

function isDateValue(label: string, value: unknown): value is number {
  return label.includes('date') && typeof value === 'number';
}

/** A changed value in words; null where there is none. */
export function formatChangeLogValue(label: string, value: unknown): string | null {
  if (isDateValue(label, value)) return formatLocaleDateTime(value);
  if (value === null || value === undefined || Number.isNaN(value)) return null;
  return String(value as string | number | boolean | readonly string[]);
}
