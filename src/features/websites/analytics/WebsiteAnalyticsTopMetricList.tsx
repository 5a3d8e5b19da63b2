import { StyleSheet, View } from 'react-native';

import { useFetcher } from '@/core/requests/useFetcher';
import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { completeMetrics, getMetricLabel } from './metricLabels';
import { fetchVisitTopMetric, type MetricType, type VisitQuery } from './websiteAnalyticsApi';

interface WebsiteAnalyticsTopMetricListProps extends VisitQuery {
  readonly metricType: MetricType;
  readonly metricLabel: string;
}

export function WebsiteAnalyticsTopMetricList({ metricLabel, ...query }: WebsiteAnalyticsTopMetricListProps) {
  const { metricType } = query;
  const { req, refresh } = useFetcher(fetchVisitTopMetric, query);
  const { colors } = useTheme();

  return (
    <View style={[styles.panel, { borderColor: colors.divider }]}>
      <Text accessibilityRole="header" size={15} style={styles.title} weight={700}>
        {metricLabel}
      </Text>
      <LoadingContent req={{ ...req, refresh }} style={styles.content}>
        {(metrics) =>
          metrics.length === 0 ? (
            <View style={styles.empty}>
              <Text color={colors.mutedText}>{t('noData')}</Text>
            </View>
          ) : (
            <ScrollViewWithContext nestedScrollEnabled style={styles.content}>
              {completeMetrics(metricType, metrics).map(({ value, count }, index) => (
                <View
                  accessible
                  key={value ?? ''}
                  style={[styles.row, index > 0 && { borderTopWidth: 1, borderTopColor: colors.divider }]}
                >
                  <Text numberOfLines={1} size={14} style={styles.label}>
                    {getMetricLabel(metricType, value)}
                  </Text>
                  <Text size={14} weight={600}>
                    {formatCount(count)}
                  </Text>
                </View>
              ))}
            </ScrollViewWithContext>
          )
        }
      </LoadingContent>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { height: 250, borderWidth: 1, borderRadius: 10 },
  title: { padding: 15, paddingBottom: 8 },
  content: { flex: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 15, paddingVertical: 9 },
  label: { flex: 1 },
});
