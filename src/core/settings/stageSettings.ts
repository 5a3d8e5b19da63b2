import { localHost, settings } from '@/platform/settings';

export type Stage = 'development' | 'staging' | 'production';

/** Where a deployment has no key of its own yet, zeros keep its form; an empty setting switches its feature off. */
const placeholder = (prefix: string, length: number) => prefix.padEnd(length, '0');
const NO_UUID = '00000000-0000-0000-0000-000000000000';
const GOOGLE_CLIENT = '.apps.googleusercontent.com';

/** The stand-in for the service answers for all three hosts. */
const developmentHost = `${localHost}:9000`;

const development = {
  appUrl: settings.appUrl || developmentHost,
  apiUrl: settings.apiUrl || developmentHost,
  uploadsUrl: settings.uploadsUrl || developmentHost,
  /** Stands for the "https://" of members' public pages; in development the stand-in answers for all their hosts. */
  publicPagesRoot: `${settings.apiUrl || developmentHost}/hosted/`,
  /** The film that explains how to submit works. */
  explainerFilmUrl: `${settings.appUrl || developmentHost}/embed/how-to-get-published`,
  stripeMode: 'test',
  stripeName: 'PELGRA DEV',
  stripeKey: placeholder('pk_test_', 32),
  stripeSecretKey: getSecret('STRIPE_SECRET_KEY'),
  paypalClientId: placeholder('', 80),
  facebookAppId: settings.facebookAppId || placeholder('', 15),
  appleSignInClientId: 'com.pelgra.signin-dev',
  dropboxKey: placeholder('', 15),
  googleApiKey: placeholder('AIza', 39),
  googleWebClientId: `${placeholder('', 12)}-${placeholder('', 32)}${GOOGLE_CLIENT}`,
  googleNativeClientId: `${placeholder('', 13)}-${placeholder('', 32)}${GOOGLE_CLIENT}`,
  googleAnalyticsId: '',
  amplitudeApiKey: '',
  amplitudeSecretKey: getSecret('AMPLITUDE_SECRET_KEY'),
  sentryDsn: '',
  hcaptchaSiteKey: '',
  pusherKey: placeholder('', 20),
  instagramAppId: placeholder('', 16),
  /** Its login pages; in development the stand-in has some. */
  instagramUrl: settings.apiUrl || developmentHost,
  metabaseSecretKey: getSecret('METABASE_SECRET_KEY'),
  replicateApiToken: getSecret('REPLICATE_API_TOKEN'),
  posthogToken: '',
  vercelKvRestApiUrl: getSecret('PELGRA_KV_REST_API_URL'),
  vercelKvRestApiToken: getSecret('PELGRA_KV_REST_API_TOKEN'),
  microsoftClientId: NO_UUID,
};

export type StageSettings = typeof development;

const staging: StageSettings = {
  ...development,
  appUrl: 'https://staging.pelgra.com',
  apiUrl: 'https://api-staging.pelgra.com',
  uploadsUrl: 'https://uploads-test.pelgra.com',
  publicPagesRoot: 'https://',
  explainerFilmUrl: `https://www.youtube.com/embed/${placeholder('', 11)}`,
  facebookAppId: placeholder('', 15),
  instagramUrl: 'https://api.instagram.com',
  appleSignInClientId: 'com.pelgra.signin-staging',
};

const production: StageSettings = {
  ...staging,
  appUrl: 'https://www.pelgra.com',
  apiUrl: 'https://api.pelgra.com',
  uploadsUrl: 'https://uploads.pelgra.com',
  stripeMode: 'live',
  stripeName: 'Pelgra',
  stripeKey: placeholder('pk_live_', 32),
  appleSignInClientId: 'com.pelgra.signin',
  instagramAppId: placeholder('', 15),
};

export const stageSettings: Readonly<Record<Stage, StageSettings>> = { development, staging, production };

/** Looked up by a name that the bundler can't see: in a built app there is no such value, and none is built in. */
function getSecret(name: string): string {
  return (globalThis.process?.env?.[name] as string | undefined) ?? '';
}
