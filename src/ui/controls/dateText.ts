/** A day as the service writes it: "2024-03-05". */
export type DateText = string;

export interface DateParts {
  readonly year?: number;
  readonly month?: number;
  readonly day?: number;
}

/** The day of any form in which records hold a date; null for an empty one. */
export function normalizeDate(date: unknown): DateText | null {
  if (!date) return null;
  if (typeof date === 'string') return date;
  if (typeof date === 'number') return formatDate(new Date(date));
  if (date instanceof Date) return formatDate(date);
  throw new Error(`Unrecognized date format: ${typeof date}`);
}

export function getDateParts(date: DateText | null): DateParts {
  if (!date) return {};
  const [year, month, day] = date.split('-').map((part) => Number.parseInt(part, 10));
  return { year, month, day };
}

/** Fills in what is missing, and keeps the day within its month. */
export function completeDate({ year, month, day }: DateParts): DateText {
  const fullYear = year || new Date().getFullYear();
  const fullMonth = month || 1;
  const lastDay = new Date(fullYear, fullMonth, 0).getDate();
  return formatDate(new Date(fullYear, fullMonth - 1, Math.min(day || 1, lastDay)));
}

function formatDate(date: Date): DateText {
  const twoDigits = (part: number) => String(part).padStart(2, '0');
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}
