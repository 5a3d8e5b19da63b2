import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { TimePeriod } from './timePeriod';
import { TimeSeriesChart } from './TimeSeriesChart';
import { fetchVisitTimeSeries, type VisitQuery } from './websiteAnalyticsApi';

type WebsiteAnalyticsVisitsTimeSeriesProps = VisitQuery & Pick<TimePeriod, 'interval'>;

/** With keys after their own interval: they show until those of another period have come. */
async function fetchPoints(apiClient: ApiClient, query: WebsiteAnalyticsVisitsTimeSeriesProps) {
  // Within one day, only the time tells the points apart.
  const getKey = (value: string) => (query.interval === 'hour' ? value.slice(10) : value.slice(0, 10));
  const visits = await fetchVisitTimeSeries(apiClient, query);
  return visits.map(({ value, count }) => ({ date: getKey(value ?? ''), value: count }));
}

export function WebsiteAnalyticsVisitsTimeSeries(query: WebsiteAnalyticsVisitsTimeSeriesProps) {
  const { data: points } = useFetcher(fetchPoints, query).req;
  const { colors, isMobile } = useTheme();
  const height = isMobile ? 200 : 250;

  if (points?.length === 0) {
    return (
      <View style={[styles.empty, { height }]}>
        <Text color={colors.mutedText}>{t('noData')}</Text>
      </View>
    );
  }

  const title = t(query.uniqueVisitors ? 'uniqueVisitors' : 'pageviews');
  return <TimeSeriesChart allSeries={points ? [{ title, data: points }] : []} height={height} />;
}

const styles = StyleSheet.create({ empty: { alignItems: 'center', justifyContent: 'center' } });
