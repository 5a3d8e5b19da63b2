import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getStepProps } from '@/platform/stepProps';

import type { ChartScales } from './chartScales';
import { formatTimeSeriesValue, getDateReference, type TimeSeries } from './timeSeries';

export interface TimeSeriesSelection {
  /** In the chart's drawing area. */
  readonly x: number;
  readonly y: number;
  readonly date: string;
}

interface ChartTouchAreaProps {
  readonly allSeries: readonly TimeSeries[];
  readonly scales: ChartScales;
  readonly selected: TimeSeriesSelection | null;
  readonly onSelect: (selection: TimeSeriesSelection | null) => void;
}

function describeSeries({ title, data, formatValue = formatTimeSeriesValue }: TimeSeries): string {
  const values = data.map(({ value }) => value);
  const [first, last] = [values[0], values.at(-1)];
  if (first === undefined || last === undefined) return title;
  const highest = formatValue(Math.max(...values));
  return t('chartSeries', { title, first: formatValue(first), last: formatValue(last), highest });
}

/** How far sideways a finger slides before it reads the chart: until then it may be about to scroll. */
const SLIDE_SLOP = 6;

/** Picks the point that is nearest to the finger, which may slide along: the points stand closer than fingertips. */
export function ChartTouchArea({ allSeries, scales, selected, onSelect }: ChartTouchAreaProps) {
  const startRef = useRef(0);
  const dates = getDateReference(allSeries)?.data ?? [];
  const points = allSeries.flatMap(({ data }) =>
    data.map(({ date, value }, index) => ({ date, x: scales.x(index), y: scales.y(value) })),
  );

  function selectNearest(x: number, y: number) {
    let nearest: TimeSeriesSelection | null = null;
    const getDistance = (point: TimeSeriesSelection) => Math.hypot(10 * (point.x - x), point.y - y);
    for (const point of points) {
      if (!nearest || getDistance(point) < getDistance(nearest)) nearest = point;
    }
    if (nearest && nearest.date !== selected?.date) onSelect(nearest);
  }

  function step(by: -1 | 1) {
    const index = dates.findIndex(({ date }) => date === selected?.date);
    const next = dates[index < 0 ? dates.length - 1 : index + by]?.date;
    const point = points.find(({ date }) => date === next);
    if (point) onSelect(point);
  }

  return (
    <View
      {...getStepProps({ back: t('previousDate'), on: t('nextDate') }, step)}
      accessibilityLabel={t('chartOf', { titles: allSeries.map(describeSeries).join('; ') })}
      accessibilityRole="image"
      onPointerLeave={({ nativeEvent }) => {
        if (nativeEvent.pointerType === 'mouse') onSelect(null);
      }}
      onPointerMove={({ nativeEvent }) => {
        if (nativeEvent.pointerType === 'mouse') selectNearest(nativeEvent.offsetX, nativeEvent.offsetY);
      }}
      onResponderGrant={({ nativeEvent }) => {
        startRef.current = nativeEvent.locationX;
      }}
      onResponderMove={({ nativeEvent: { locationX, locationY } }) => {
        if (Math.abs(locationX - startRef.current) > SLIDE_SLOP) selectNearest(locationX, locationY);
      }}
      onResponderRelease={({ nativeEvent }) => selectNearest(nativeEvent.locationX, nativeEvent.locationY)}
      onStartShouldSetResponder={() => true}
      style={StyleSheet.absoluteFill}
    />
  );
}
