import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { type ChartScales, DATE_AXIS_HEIGHT } from './chartScales';
import {
  formatShortDate,
  formatTimeSeriesValue,
  getDateReference,
  getDateStep,
  getValueReference,
  type TimeSeries,
} from './timeSeries';

const LINE_HEIGHT = 14;
const LABEL_WIDTH = 44;
/** What "12/24" takes on a phone, with a little air. */
const DATE_ROOM = 26;

interface AxisProps {
  readonly allSeries: readonly TimeSeries[];
  readonly scales: ChartScales;
}

interface ValueAxisProps extends AxisProps {
  readonly ticks: readonly number[];
  readonly onWidth: (width: number) => void;
}

/** As wide as its widest label, each beside its line. The chart itself says what it shows. */
export function ValueAxis({ allSeries, scales, ticks, onWidth }: ValueAxisProps) {
  const { colors } = useTheme();
  const reference = getValueReference(allSeries);
  const formatValue = reference?.formatValue ?? formatTimeSeriesValue;
  return (
    <View aria-hidden onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)} style={styles.values}>
      {reference
        ? ticks.map((tick) => (
            <View key={tick} style={[styles.value, { top: scales.y(tick) - LINE_HEIGHT / 2 }]}>
              <Text color={colors.mutedText} lineHeight={LINE_HEIGHT} maxFontSizeMultiplier={1.1} size={12}>
                {formatValue(tick)}
              </Text>
            </View>
          ))
        : null}
    </View>
  );
}

/** Only the dates that have room. */
export function DateAxis({ allSeries, scales }: AxisProps) {
  const { colors, isMobile } = useTheme();
  const points = getDateReference(allSeries)?.data ?? [];
  const usualStep = getDateStep(points.length, isMobile !== false);
  const hasRoom = scales.x(usualStep) - scales.x(0) >= DATE_ROOM;
  const step = hasRoom ? usualStep : 2 * usualStep; // a narrow phone shows every other one
  return (
    <View aria-hidden style={styles.dates}>
      {points.map(({ date }, index) =>
        index % step === 0 ? (
          <View key={date} style={[styles.date, { left: scales.x(index) - LABEL_WIDTH / 2 }]}>
            <Text
              center
              color={colors.mutedText}
              lineHeight={LINE_HEIGHT}
              maxFontSizeMultiplier={1} // ten dates side by side
              numberOfLines={1}
              size={isMobile === false ? 12 : 10}
            >
              {getDateLabel(date)}
            </Text>
          </View>
        ) : null,
      )}
    </View>
  );
}

/** Within one day, the key is a time. */
const getDateLabel = (key: string) => /\d{1,2}:\d{2}/.exec(key)?.[0] ?? formatShortDate(key);

const styles = StyleSheet.create({
  values: { marginRight: 5 },
  value: { height: 0, alignItems: 'flex-end' },
  dates: { height: DATE_AXIS_HEIGHT, pointerEvents: 'none' },
  date: { position: 'absolute', top: -8, width: LABEL_WIDTH },
});
