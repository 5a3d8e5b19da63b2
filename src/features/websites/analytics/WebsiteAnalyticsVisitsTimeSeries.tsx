import { StyleSheet, View } from 'react-native';

import { useFetcher } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { TimePeriod } from './timePeriod';
import { TimeSeriesChart } from './TimeSeriesChart';
import { fetchVisitTimeSeries, type VisitQuery } from './websiteAnalyticsApi';

type WebsiteAnalyticsVisitsTimeSeriesProps = VisitQuery & Pick<TimePeriod, 'interval'>;

export function WebsiteAnalyticsVisitsTimeSeries(query: WebsiteAnalyticsVisitsTimeSeriesProps) {
  const { data: visits } = useFetcher(fetchVisitTimeSeries, query).req;
  const { colors, isMobile } = useTheme();
  const height = isMobile ? 200 : 250;

  if (visits?.length === 0) {
    return (
      <View style={[styles.empty, { height }]}>
        <Text color={colors.mutedText}>{t('noData')}</Text>
      </View>
    );
  }

  // Within one day, only the time tells the points apart.
  const getKey = (value: string) => (query.interval === 'hour' ? value.slice(10) : value.slice(0, 10));
  const series = visits && {
    title: t(query.uniqueVisitors ? 'uniqueVisitors' : 'pageviews'),
    data: visits.map(({ value, count }) => ({ date: getKey(value ?? ''), value: count })),
  };
  return <TimeSeriesChart allSeries={series ? [series] : []} height={height} />;
}

const styles = StyleSheet.create({ empty: { alignItems: 'center', justifyContent: 'center' } });
