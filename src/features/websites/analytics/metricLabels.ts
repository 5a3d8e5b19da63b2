import { t } from '@/core/texts/translations';

import type { MetricType, WebsiteVisitMetric } from './websiteAnalyticsApi';

const PAGES: ReadonlyMap<string, string> = new Map([
  ['/', 'Portfolio'],
  ['/about', 'About'],
  ['/contact', 'Contact'],
  ['/links', 'Links'],
]);

export function getMetricLabel(metricType: MetricType, value: string | null | undefined): string {
  if (!value) return t(metricType === 'referrer' ? 'directUnknown' : 'unknown');
  if (metricType === 'mobileScreen') return t(value === 'true' ? 'mobile' : 'desktop');
  if (metricType === 'referrer') return getReferrerLabel(value);
  return metricType === 'page' ? getPageLabel(value) : value;
}

/** Phones and desktops both have their row, in a fixed order. */
export function completeMetrics(
  metricType: MetricType,
  metrics: readonly WebsiteVisitMetric[],
): readonly WebsiteVisitMetric[] {
  if (metricType !== 'mobileScreen' || metrics.length === 0) return metrics;
  const missing = ['true', 'false'].filter((value) => !metrics.some((metric) => metric.value === value));
  return [...metrics, ...missing.map((value) => ({ value, count: 0 }))].sort((a, b) =>
    (a.value ?? '').localeCompare(b.value ?? ''),
  );
}

function getReferrerLabel(value: string): string {
  try {
    const { host, pathname } = new URL(value);
    return host ? host + pathname : value;
  } catch {
    return value;
  }
}

function getPageLabel(value: string): string {
  try {
    const { pathname } = new URL(value, 'https://website.example');
    return PAGES.get(pathname) ?? pathname;
  } catch {
    return value;
  }
}
