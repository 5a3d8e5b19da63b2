import { type DateText, getDateParts, normalizeDate } from '@/ui/controls/dateText';

/** The same day of the next month. What that month lacks runs over: 31 January gives 3 March. */
export function addMonth(day: DateText | null): DateText | null {
  const { year, month, day: dayOfMonth } = getDateParts(day);
  return year && month && dayOfMonth ? normalizeDate(new Date(year, month, dayOfMonth)) : null;
}

/** When a day begins here. What is no text of a day stays as it is. */
function toMidnight(day: unknown): unknown {
  if (typeof day !== 'string') return day;
  const { year, month, day: dayOfMonth } = getDateParts(day);
  return year && month && dayOfMonth ? new Date(year, month - 1, dayOfMonth).getTime() : null;
}

/**
 * When a chosen day begins. One that the call had already stays to the millisecond: colleagues elsewhere may see it as another
 * day, and a deadline must not move because somebody corrects a title.
 */
export const readDay = (day: unknown, loaded: number | null): number | null =>
  loaded !== null && day === normalizeDate(loaded) ? loaded : (toMidnight(day) as number | null) || null;

/** The hours don't count: a day can be the first and the last. */
export function isEarlierDay(one: number | null | undefined, other: number | null | undefined): boolean {
  const [day, otherDay] = [normalizeDate(one), normalizeDate(other)];
  return day !== null && otherDay !== null && day < otherDay;
}
