import * as client from '@amplitude/analytics-react-native';

import type { AnalyticsOptions, AnalyticsProperties } from './analytics.types';

/** Starts the client, or goes on for another member. */
export async function start(key: string, { userId, minIdLength }: AnalyticsOptions): Promise<void> {
  await client.init(key, userId, { minIdLength }).promise;
  if (userId === undefined) client.setUserId(undefined); // it remembers the member of an earlier run
}

/** Notes what is known about the member. */
export function identify(properties: AnalyticsProperties) {
  const changes = new client.Identify();
  for (const [name, value] of Object.entries(properties)) {
    changes.set(name, value as Parameters<typeof changes.set>[1]);
  }
  client.identify(changes);
}

export function track(name: string, properties?: AnalyticsProperties) {
  client.track(name, properties);
}

/** Forgets the member. */
export function reset() {
  client.reset();
}
