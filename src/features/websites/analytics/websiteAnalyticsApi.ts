import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';

import type { TimePeriod } from './timePeriod';

export interface WebsiteVisitMetric {
  readonly value?: string | null;
  /** Visitors or views, as asked. */
  readonly count: number;
}

export type MetricType = 'referrer' | 'page' | 'country' | 'mobileScreen';

export interface VisitQuery extends Omit<TimePeriod, 'interval'> {
  readonly websiteId: number;
  /** `false` counts every view of a page. */
  readonly uniqueVisitors: boolean;
}

const METRIC = 'websiteVisitMetric';

export async function fetchVisitCount(
  apiClient: ApiClient,
  { websiteId, ...query }: VisitQuery,
): Promise<number> {
  const path = apiPath`/v2/websites/${websiteId}/visit-count`;
  return (await apiClient.getRequiredRecord<WebsiteVisitMetric>(path, METRIC, query)).count;
}

export function fetchVisitTimeSeries(
  apiClient: ApiClient,
  { websiteId, ...query }: VisitQuery & Pick<TimePeriod, 'interval'>,
) {
  const path = apiPath`/v2/websites/${websiteId}/visit-time-series`;
  return apiClient.getRequiredRecords<WebsiteVisitMetric>(path, METRIC, query);
}

export function fetchVisitTopMetric(
  apiClient: ApiClient,
  { websiteId, ...query }: VisitQuery & { readonly metricType: MetricType },
) {
  const path = apiPath`/v2/websites/${websiteId}/visit-top-metric`;
  return apiClient.getRequiredRecords<WebsiteVisitMetric>(path, METRIC, query);
}
