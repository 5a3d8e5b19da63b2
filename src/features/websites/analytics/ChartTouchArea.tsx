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
  /** Chosen with a finger, which has to put it away as well: a mouse only moves on. */
  readonly isTouched?: boolean;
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
  const touchRef = useRef({ startX: 0, isSlide: false });
  const dates = getDateReference(allSeries)?.data ?? [];
  const points = allSeries.flatMap(({ data }) =>
    data.map(({ date, value }, index) => ({ date, x: scales.x(index), y: scales.y(value) })),
  );

  function selectNearest(x: number, y: number, touch?: 'tap' | 'slide') {
    let nearest: TimeSeriesSelection | null = null;
    const getDistance = (point: TimeSeriesSelection) => Math.hypot(10 * (point.x - x), point.y - y);
    for (const point of points) {
      if (!nearest || getDistance(point) < getDistance(nearest)) nearest = point;
    }
    if (nearest && nearest.date !== selected?.date) onSelect({ ...nearest, isTouched: Boolean(touch) });
    else if (touch === 'tap') onSelect(null);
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
        touchRef.current = { startX: nativeEvent.locationX, isSlide: false };
      }}
      onResponderMove={({ nativeEvent: { locationX, locationY } }) => {
        const touch = touchRef.current;
        if (Math.abs(locationX - touch.startX) > SLIDE_SLOP) touch.isSlide = true;
        if (touch.isSlide) selectNearest(locationX, locationY, 'slide');
      }}
      onResponderRelease={(event) => {
        const { locationX, locationY } = event.nativeEvent;
        event.preventDefault(); // a browser's click would follow, and close what lies under the finger by then
        selectNearest(locationX, locationY, touchRef.current.isSlide ? 'slide' : 'tap');
      }}
      onStartShouldSetResponder={() => true}
      style={StyleSheet.absoluteFill}
    />
  );
}
