import { formatLocaleDateTime } from '@/core/texts/dates';

const DAY = 24 * 60 * 60 * 1000;
const FAR_AHEAD = 180 * DAY;
const FAR_BACK = 30 * DAY;

interface NiceDateProps {
  readonly date: Date | number | string | null | undefined;
  /** "concise" leaves out the year of a date that is near. */
  readonly style?: 'short' | 'concise' | 'long';
  readonly time?: boolean;
}

/** A date in the device's language, as a run of text. */
export function NiceDate({ date: value, style = 'short', time }: NiceDateProps) {
  if (!value) return null;
  const date = new Date(value);
  if (Number.isNaN(date.getTime())) return null;

  const month = { short: 'numeric', concise: 'short', long: 'long' } as const;
  return formatLocaleDateTime(date, {
    year: style === 'concise' && !isFarAwayDate(date) ? undefined : 'numeric',
    month: month[style] ?? 'long',
    day: 'numeric',
    ...(time && { hour: 'numeric', minute: 'numeric' }),
  });
}

/** Whether a date is so far from today that it needs its year. */
export function isFarAwayDate(date: Date): boolean {
  const distance = date.getTime() - Date.now();
  return distance > FAR_AHEAD || distance < -FAR_BACK;
}
