import { type DateText, getDateParts, normalizeDate } from '@/ui/controls/dateText';

/** The same day of the next month. What that month lacks runs over: 31 January gives 3 March. */
export function addMonth(day: DateText | null): DateText | null {
  const { year, month, day: dayOfMonth } = getDateParts(day);
  return year && month && dayOfMonth ? normalizeDate(new Date(year, month, dayOfMonth)) : null;
}

/** When a day begins here. What is no text of a day stays as it is. */
export function toMidnight(day: unknown): unknown {
  if (typeof day !== 'string') return day;
  const { year, month, day: dayOfMonth } = getDateParts(day);
  return year && month && dayOfMonth ? new Date(year, month - 1, dayOfMonth).getTime() : null;
}
