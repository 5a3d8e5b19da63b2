import { parseIsoDate } from '@/core/texts/dates';

/** The start of the day that was chosen; a date that nobody touched stays as it came. */
export function readReleaseDate(value: string | number | null | undefined): number | null {
  return typeof value === 'string' ? (parseIsoDate(value)?.getTime() ?? null) : (value ?? null);
}
