import { Pressable, StyleSheet, View } from 'react-native';

import { formatLocaleDate, parseIsoDate } from '@/core/texts/dates';
import { Alert } from '@/ui/theme/Alert';
import { Text } from '@/ui/theme/Text';
import { DarkTheme, useTheme } from '@/ui/theme/themes';

import { formatTimeSeriesValue, type TimeSeries } from './timeSeries';

const WIDTH = 240;

interface TimeSeriesTooltipProps extends TooltipContentProps {
  /** Where the chosen point stands. */
  readonly x: number;
  /** The gap between the tooltip and the chart's lower edge. */
  readonly bottom: number;
  readonly rowWidth: number;
  /** Null lets what lies below be touched. */
  readonly onClose: (() => void) | null;
}

/** Reads every series at one date. It stands above the point and stays within the chart's sides. */
export function TimeSeriesTooltip({ x, bottom, rowWidth, onClose, ...content }: TimeSeriesTooltipProps) {
  const left = Math.max(0, Math.min(x - 50, rowWidth - WIDTH));
  return (
    <DarkTheme>
      <View style={[styles.place, { left, bottom, pointerEvents: onClose ? 'box-none' : 'none' }]}>
        <Pressable accessible={false} onPress={onClose} style={styles.box} tabIndex={-1}>
          <TooltipContent {...content} />
        </Pressable>
      </View>
    </DarkTheme>
  );
}

interface TooltipContentProps {
  readonly date: string;
  readonly allSeries: readonly TimeSeries[];
}

function TooltipContent({ date, allSeries }: TooltipContentProps) {
  const { colors } = useTheme();
  const rows = allSeries.map(({ title, data, formatValue = formatTimeSeriesValue }) => {
    const point = data.find((one) => one.date === date);
    return { title, value: point ? formatValue(point.value) : '' };
  });
  const says = [getDateText(date), ...rows.map(({ title, value }) => `${value} ${title}`)].join(', ');
  return (
    <Alert says={says} style={[styles.content, { backgroundColor: colors.bg }]}>
      <Text color={colors.semiMuted} size={12}>
        {getDateText(date)}
      </Text>
      {rows.map(({ title, value }) => (
        <View key={title} style={styles.row}>
          <Text align="right" size={14} style={styles.value} weight={700}>
            {value}
          </Text>
          <Text numberOfLines={1} size={14} style={styles.title}>
            {title}
          </Text>
        </View>
      ))}
    </Alert>
  );
}

function getDateText(key: string): string {
  const date = parseIsoDate(key);
  if (!date || Number.isNaN(date.getTime())) return key;
  return `${date.toLocaleDateString(undefined, { weekday: 'short' })}, ${formatLocaleDate(date)}`;
}

const styles = StyleSheet.create({
  place: { position: 'absolute', width: WIDTH },
  box: { alignSelf: 'flex-start', minWidth: 100 },
  content: { gap: 4, padding: 12, borderRadius: 8 },
  row: { flexDirection: 'row', gap: 8 },
  value: { minWidth: 60 },
  title: { flexShrink: 1 },
});
