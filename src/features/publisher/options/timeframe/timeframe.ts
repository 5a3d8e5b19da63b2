const HOURS_IN_DAY = 24;
/** Beyond it, a time is told in days. */
const MAX_HOURS = 72;

export type TimeUnit = 'hours' | 'days';

/** A number as it was typed, and what it counts. */
export interface Timeframe {
  readonly text: string;
  readonly unit: TimeUnit;
}

/** How a number of hours is shown; anything else leaves the field empty. */
export function readTimeframe(value: unknown): Timeframe {
  const hours = typeof value === 'number' ? value : parseInt(String(value), 10);
  if (Number.isNaN(hours)) return { text: '', unit: 'hours' };
  return hours > MAX_HOURS
    ? { text: String(Math.floor(hours / HOURS_IN_DAY)), unit: 'days' }
    : { text: String(hours), unit: 'hours' };
}

/** Not a number while nothing is typed. */
export function getHours({ text, unit }: Timeframe): number {
  return parseFloat(text) * (unit === 'days' ? HOURS_IN_DAY : 1);
}
