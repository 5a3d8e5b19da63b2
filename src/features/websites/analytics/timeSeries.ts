import type { PathProps } from 'react-native-svg';

import { palette } from '@/ui/theme/palette';

export interface TimeSeriesPoint {
  /** A day, such as "2024-03-05". Points of several series with the same key belong to the same moment. */
  readonly date: string;
  readonly value: number;
}

export interface TimeSeries {
  readonly title: string;
  /** From left to right. */
  readonly data: readonly TimeSeriesPoint[];
  readonly color?: string;
  /** Of the line. */
  readonly svg?: PathProps;
  readonly formatValue?: (value: number) => string;
}

const COLORS = [
  palette.blue[500],
  palette.purple[500],
  palette.pink[500],
  palette.teal[500],
  palette.orange[500],
] as const;

/** Further series bring their own colour. */
export function getSeriesColor({ color }: TimeSeries, position: number): string | undefined {
  return color ?? COLORS[position];
}

/** The series whose values the axis shows; none while all values are zero. */
export function getValueReference(allSeries: readonly TimeSeries[]): TimeSeries | null {
  let reference: TimeSeries | null = null;
  let max = 0;
  for (const series of allSeries) {
    const highest = getHighestValue([series]);
    if (highest <= max) continue;
    max = highest;
    reference = series;
  }
  return reference;
}

/** The series whose dates the axis shows. */
export function getDateReference(allSeries: readonly TimeSeries[]): TimeSeries | null {
  let reference: TimeSeries | null = null;
  for (const series of allSeries) {
    if (series.data.length > (reference?.data.length ?? 0)) reference = series;
  }
  return reference;
}

/** 0 when no value is above it. */
export function getHighestValue(allSeries: readonly TimeSeries[]): number {
  return Math.max(0, ...allSeries.flatMap(({ data }) => data.map(({ value }) => value)));
}

/** The values at which a line is drawn: about five, and no halves between small counts. */
export function getValueTicks(max: number): number[] {
  const count = max > 0 && max < 4 ? max + 1 : 5;
  const step = max > 0 ? getRoundStep(max / (count - 1)) : 1;
  const lineCount = max > 0 ? Math.floor(max / step + 1e-9) + 1 : count;
  return Array.from({ length: lineCount }, (_, index) => index * step);
}

/** The nearest of 1, 2, 5, 10, 20 … */
function getRoundStep(step: number): number {
  const unit = 10 ** Math.floor(Math.log10(step));
  const factor = step / unit;
  if (factor >= Math.sqrt(50)) return 10 * unit;
  if (factor >= Math.sqrt(10)) return 5 * unit;
  return factor >= Math.SQRT2 ? 2 * unit : unit;
}

/** Every how many-th date has room for its label. */
export function getDateStep(pointCount: number, isMobile: boolean): number {
  return Math.max(1, Math.round(pointCount / (isMobile ? 9 : 13)));
}

/** "2024-03-05" gives "3/5". */
export function formatShortDate(key: string): string {
  const [, month, day] = key.split('-').map(Number);
  return `${month}/${day}`;
}

/** A compact number: 950, 1.2k, 123k, 12.3m. */
export function formatTimeSeriesValue(value: number): string {
  if (value < 1000) return Math.round(value).toLocaleString();
  if (value < 100_000) return `${toDigits(value / 1000, 2)}k`;
  if (value < 1_000_000) return `${Math.floor(value / 1000)}k`;
  return `${toDigits(value / 1_000_000, 3)}m`;
}

function toDigits(value: number, digits: number): string {
  const text = value.toPrecision(digits);
  return text.includes('e') ? String(Number(text)) : text;
}
