import type { Config } from '@/core/settings/config';

const SECRETS: readonly string[] = [
  'stripeSecretKey',
  'amplitudeSecretKey',
  'metabaseSecretKey',
  'replicateApiToken',
  'vercelKvRestApiUrl',
  'vercelKvRestApiToken',
] satisfies (keyof Config)[];

export const MASK = '•••';

/** The settings as they may be shown. */
export function maskSecrets(settings: Readonly<Record<string, unknown>> | Config): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(settings).map(([name, value]) => [name, SECRETS.includes(name) ? MASK : value]),
  );
}
