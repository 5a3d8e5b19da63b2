import { Circle } from 'react-native-svg';

import { useTheme } from '@/ui/theme/themes';

import type { ChartScales } from './chartScales';
import type { TimeSeriesSelection } from './ChartTouchArea';
import { getSeriesColor, type TimeSeries, type TimeSeriesPoint } from './timeSeries';

interface MultiLineDotsProps extends ChartScales {
  readonly data: readonly TimeSeries[];
  readonly selected: TimeSeriesSelection | null;
}

/** Marks the chosen moment on every line. */
export function MultiLineDots({ x, y, data, selected }: MultiLineDotsProps) {
  return data.map((series, position) => (
    <Dots
      color={series.color ?? series.svg?.stroke?.toString() ?? getSeriesColor(series, position)}
      key={series.title}
      selected={selected}
      values={series.data}
      x={x}
      y={y}
    />
  ));
}

interface DotsProps extends ChartScales {
  readonly values: readonly TimeSeriesPoint[];
  readonly color?: string;
  readonly selected: TimeSeriesSelection | null;
}

function Dots({ x, y, values, color, selected }: DotsProps) {
  const { colors } = useTheme();
  const isAlone = values.length === 1; // there is no line to see
  return values.map(({ date, value }, index) => {
    const isSelected = date === selected?.date;
    if (!isSelected && !isAlone) return null;
    return (
      <Circle
        cx={x(index)}
        cy={y(value)}
        fill={isSelected ? color : colors.bg}
        key={date}
        r={isAlone ? 6 : 3}
        stroke={color}
        strokeWidth={2}
      />
    );
  });
}
