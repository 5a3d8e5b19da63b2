type DateValue = Date | number | string;
type DateFormat = Intl.DateTimeFormatOptions;

const DAY = 86_400_000;

/** Month and day; the year only where it is in doubt. */
export function formatLocaleDate(date: DateValue, options?: DateFormat): string {
  const day = new Date(date);
  if (!canFormatByLocale()) return day.toLocaleDateString();
  if (options) return format(day, options);

  const daysAhead = (day.getTime() - Date.now()) / DAY;
  const needsYear = daysAhead > 180 || daysAhead < -30;
  return format(day, { year: needsYear ? 'numeric' : undefined, month: 'long', day: 'numeric' });
}

export function formatLocaleDateTime(
  date: DateValue,
  options: DateFormat = {
    year: 'numeric',
    month: 'long',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
  },
): string {
  const time = new Date(date);
  return canFormatByLocale() ? format(time, options) : time.toLocaleString();
}

export function formatLongDate(date: Date | number): string {
  return format(new Date(date), { year: 'numeric', month: 'long', day: 'numeric' });
}

/** The device's time zone, such as "EST". */
export function getTimezoneName(): string {
  if (!canFormatByLocale()) return 'local time';
  // Not every engine gives the zone by itself, so the year goes along and is taken off again.
  const now = new Date();
  const year = format(now, { year: 'numeric' });
  return format(now, { year: 'numeric', timeZoneName: 'short' })
    .replace(year, '')
    .replace(/^[\s,]+|[\s,]+$/g, '');
}

/** Positive east of Greenwich. */
export function getCurrentTimezoneOffsetMinutes(): number {
  return 0 - new Date().getTimezoneOffset();
}

export function hoursOrDays(hours: number | null | undefined, short = false): string {
  if (!hours) return '';
  if (hours > 72) return `${Math.floor(hours / 24)}${short ? 'd' : ' days'}`;
  return `${hours}${short ? 'h' : hours > 1 ? ' hours' : ' hour'}`;
}

/** Moves a date object itself. */
export function addDays(date: DateValue, days: number): Date {
  const moved = date instanceof Date ? date : new Date(date);
  moved.setDate(moved.getDate() + days);
  return moved;
}

export function minusDaysFromNow(days: number): number {
  return addDays(Date.now(), -days).getTime();
}

/** The member's calendar day: "2024-03-01". */
export function getLocalDateIsoString(date: Date): string {
  const [month, day] = [date.getMonth() + 1, date.getDate()].map((part) => String(part).padStart(2, '0'));
  return `${date.getFullYear()}-${month}-${day}`;
}

/** The start of the member's calendar day. */
export function parseIsoDate(text: string): Date | null {
  const [year = NaN, month = NaN, day = NaN] = text.split('-').map((part) => parseInt(part, 10));
  return [year, month, day].some(Number.isNaN) ? null : new Date(year, month - 1, day);
}

const UNITS = [
  { name: 'minute', short: 'm', seconds: 60 },
  { name: 'hour', short: 'h', seconds: 3600 },
  { name: 'day', short: 'd', seconds: 86_400 },
  { name: 'week', short: 'w', seconds: 604_800 },
  { name: 'year', short: 'y', seconds: 31_536_000 },
] as const;

interface TimeAgoOptions {
  readonly date: DateValue;
  /** "5 minutes ago" in place of "5m ago". */
  readonly long?: boolean;
  /** For less than a minute. */
  readonly nowText?: string;
  readonly forceUnit?: (typeof UNITS)[number]['name'];
  /** In place of " ago" and " from now"; may be empty. */
  readonly suffix?: string;
}

/** Empty for a date that can't be read. */
export function timeAgo({ date, long, nowText, forceUnit, suffix }: TimeAgoOptions): string {
  const milliseconds = Date.now() - new Date(date).getTime();
  if (Number.isNaN(milliseconds)) return '';
  const isPast = milliseconds > 0;
  const seconds = Math.round(Math.abs(milliseconds) / 1000);
  if (seconds < 60) return nowText ?? (isPast ? 'Just now' : 'Now');

  const unit = UNITS.findLast(({ name, seconds: size }) =>
    forceUnit ? name === forceUnit : size <= seconds,
  )!;
  const count = Math.round(seconds / unit.seconds);
  const unitText = long ? ` ${unit.name}${count === 1 ? '' : 's'}` : unit.short;
  return `${count}${unitText}${suffix ?? (isPast ? ' ago' : ' from now')}`;
}

/** With exactly the given fields; a date that can't be read is "Invalid Date" and no error. */
function format(date: Date, options: DateFormat): string {
  return date.toLocaleString(undefined, options);
}

let canFormat: boolean | undefined;

/** An engine that ignores locales takes this malformed one. */
function canFormatByLocale(): boolean {
  if (canFormat !== undefined) return canFormat;
  try {
    new Date().toLocaleDateString('i');
    canFormat = false;
  } catch (error) {
    canFormat = error instanceof RangeError;
  }
  return canFormat;
}
