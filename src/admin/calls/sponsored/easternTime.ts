import type { DateText } from '@/ui/controls/dateText';

const EASTERN = { timeZone: 'America/New_York' } as const;
const HOUR = 3_600_000;

/** The instant at which a day begins in New York. */
export function parseDateEST(day: DateText): number {
  const [year = 0, month = 1, date = 1] = day.split('-').map((part) => Number.parseInt(part, 10));
  const midnight = Date.UTC(year, month - 1, date);
  // In New York it is still the evening before: what is missing there to midnight is how far it lies behind.
  const evening = Number.parseInt(
    new Date(midnight).toLocaleString('en-US', { ...EASTERN, hour: '2-digit', hour12: false }),
    10,
  );
  return midnight + (24 - evening) * HOUR;
}

/** The day that an instant falls on in New York. */
export function getEasternDay(instant: number): DateText {
  const options = { ...EASTERN, year: 'numeric', month: '2-digit', day: '2-digit' } as const;
  const [month, day, year] = new Date(instant).toLocaleDateString('en-US', options).split('/');
  return `${year}-${month}-${day}`;
}

/** "1/15/2024, 9:00:00 AM" */
export function formatEasternTime(instant: number): string {
  return new Date(instant).toLocaleString('en-US', EASTERN);
}

/** "1/15/2024" */
export function formatEasternDay(instant: number): string {
  return new Date(instant).toLocaleDateString('en-US', EASTERN);
}

export function getNextDay(day: DateText): DateText {
  const [year = 0, month = 1, date = 1] = day.split('-').map((part) => Number.parseInt(part, 10));
  return new Date(Date.UTC(year, month - 1, date + 1)).toISOString().slice(0, 10);
}
