import type { AnalyticsOptions, AnalyticsProperties } from './analytics.types';

export async function start(_key: string, _options: AnalyticsOptions): Promise<void> {}

export function identify(_properties: AnalyticsProperties) {}

export function track(_name: string, _properties?: AnalyticsProperties) {}

export function reset() {}
