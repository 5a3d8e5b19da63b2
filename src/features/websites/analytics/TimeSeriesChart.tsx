import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line, Polyline } from 'react-native-svg';

import { useTheme } from '@/ui/theme/themes';

import { DateAxis, ValueAxis } from './chartAxes';
import { type ChartScales, createScales, DATE_AXIS_HEIGHT, SIDE_INSET } from './chartScales';
import { ChartTouchArea, type TimeSeriesSelection } from './ChartTouchArea';
import { MultiLineDots } from './MultiLineDots';
import {
  getDateReference,
  getHighestValue,
  getSeriesColor,
  getValueTicks,
  type TimeSeries,
} from './timeSeries';
import { TimeSeriesTooltip } from './TimeSeriesTooltip';

interface TimeSeriesChartProps {
  readonly height: number;
  readonly allSeries: readonly TimeSeries[];
}

/** Values over time, one line for each series; the member picks a moment to read them. */
export function TimeSeriesChart({ height, allSeries }: TimeSeriesChartProps) {
  const [width, setWidth] = useState(0);
  const [axisWidth, setAxisWidth] = useState(0);
  const [selection, setSelection] = useState<TimeSeriesSelection | null>(null);
  const plotHeight = height - DATE_AXIS_HEIGHT;
  const max = getHighestValue(allSeries);
  const dates = getDateReference(allSeries)?.data;
  const pointCount = dates?.length ?? 0;
  const [drawnDates, setDrawnDates] = useState(dates);
  if (dates !== drawnDates) {
    setDrawnDates(dates);
    setSelection(null); // other points stand there now
  }
  const ticks = getValueTicks(max);
  const scales = createScales({ width, height: plotHeight, pointCount, max: max || ticks.at(-1)! });

  return (
    <View style={[styles.row, { height }]}>
      <ValueAxis allSeries={allSeries} onWidth={setAxisWidth} scales={scales} ticks={ticks} />
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.plot}>
        {width ? (
          <>
            <Svg height={plotHeight} style={styles.drawing} width={width}>
              <Grid scales={scales} ticks={ticks} width={width} />
              <Lines allSeries={allSeries} scales={scales} />
              <MultiLineDots data={allSeries} selected={selection} x={scales.x} y={scales.y} />
            </Svg>
            <DateAxis allSeries={allSeries} scales={scales} />
            <ChartTouchArea
              allSeries={allSeries}
              onSelect={setSelection}
              scales={scales}
              selected={selection}
            />
          </>
        ) : null}
      </View>
      {selection ? (
        <TimeSeriesTooltip
          allSeries={allSeries}
          bottom={height - selection.y + 20}
          date={selection.date}
          onClose={selection.isTouched ? () => setSelection(null) : null}
          rowWidth={axisWidth + width}
          x={axisWidth + selection.x}
        />
      ) : null}
    </View>
  );
}

interface GridProps {
  readonly scales: ChartScales;
  readonly ticks: readonly number[];
  readonly width: number;
}

function Grid({ scales, ticks, width }: GridProps) {
  const { colors } = useTheme();
  return ticks.map((tick) => (
    <Line
      key={tick}
      stroke={colors.divider}
      x1={SIDE_INSET / 2}
      x2={width - SIDE_INSET / 2}
      y1={scales.y(tick)}
      y2={scales.y(tick)}
    />
  ));
}

function Lines({
  allSeries,
  scales,
}: {
  readonly allSeries: readonly TimeSeries[];
  readonly scales: ChartScales;
}) {
  return allSeries.map((series, position) => (
    <Polyline
      fill="none"
      key={series.title}
      points={series.data.map(({ value }, index) => `${scales.x(index)},${scales.y(value)}`).join(' ')}
      stroke={getSeriesColor(series, position)}
      strokeLinejoin="round"
      strokeWidth={2}
      {...series.svg}
    />
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  plot: { flex: 1 },
  drawing: { pointerEvents: 'none' },
});
