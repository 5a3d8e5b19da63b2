const periodLabels = {
  today: 'Today',
  '7d': 'Last 7 days',
  '30d': 'Last 30 days',
  mtd: 'Month to date',
  lastMonth: 'Last month',
  ytd: 'Year to date',
  '12m': 'Last 12 months',
  all: 'All time',
} as const;

const DEFAULT_PERIOD = '30d';
/** Before it, nobody had a website. */
const FIRST_DATE = '2022-10-01';

export interface TimePeriod {
  readonly startDate: string;
  /** The first day that no longer counts. */
  readonly endDate: string;
  readonly interval: 'hour' | 'day' | 'month';
}

/** A period that we know: the one that a route names, if it does. */
export const parsePeriod = (period: unknown): string =>
  typeof period === 'string' && Object.hasOwn(periodLabels, period) ? period : DEFAULT_PERIOD;

export function getPeriodOptions(): { value: string; label: string }[] {
  return Object.entries(periodLabels).map(([value, label]) => ({ value, label }));
}

/** The days of a period; those of the last 30 days for one that is not known. */
export function parseTimePeriod(period: string, now = Date.now()): TimePeriod {
  const today = new Date(now);
  const monthStart = move(today, (date) => date.setDate(1));
  const shiftMonth = (months: number) => move(monthStart, (date) => date.setMonth(date.getMonth() + months));
  const shiftDay = (days: number) => move(today, (date) => date.setDate(date.getDate() + days));
  const range = (start: Date, interval: TimePeriod['interval'], end = shiftDay(1)): TimePeriod => ({
    startDate: toUtcDay(start),
    endDate: toUtcDay(end),
    interval,
  });

  if (period === 'today') return range(today, 'hour');
  if (period === '7d') return range(shiftDay(-7), 'day');
  if (period === 'mtd') return range(monthStart, 'day');
  if (period === 'lastMonth') return range(shiftMonth(-1), 'day', monthStart);
  if (period === 'ytd') return range(shiftMonth(-monthStart.getMonth()), 'month');
  if (period === '12m') return range(shiftMonth(-12), 'month');
  if (period === 'all') return { ...range(today, 'month'), startDate: FIRST_DATE };
  return range(shiftDay(-30), 'day');
}

function move(date: Date, change: (date: Date) => void): Date {
  const moved = new Date(date);
  change(moved);
  return moved;
}

/** The service counts in days of its own clock. */
function toUtcDay(date: Date): string {
  return date.toISOString().slice(0, 10);
}
