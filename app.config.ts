import type { ExpoConfig } from 'expo/config';

/** Settings that the build hands to the app. Whatever stands here ships with it, so secrets never do. */
const env = (name: string) => process.env[name] || undefined;

const stage = env('NEXT_PUBLIC_STAGE') ?? env('STAGE') ?? 'production';
const night = '#0d0d12';

/** The web app's own host, whose links open the app. With those of another it could do nothing. */
const linkHosts: { readonly [stage: string]: string } = {
  production: 'www.pelgra.com',
  staging: 'staging.pelgra.com',
};
const linkHost = linkHosts[stage];

const config: ExpoConfig = {
  name: 'Pelgra',
  slug: 'pelgra',
  scheme: 'pelgra',
  version: '1.0.0',
  icon: './assets/icons/icon.png',
  orientation: 'default',
  userInterfaceStyle: 'dark', // the system's own bars and keyboard, beside our dark screens
  backgroundColor: night,
  platforms: ['android', 'web'],
  android: {
    package: 'com.pelgra.app',
    adaptiveIcon: {
      foregroundImage: './assets/icons/adaptive-icon.png',
      monochromeImage: './assets/icons/monochrome-icon.png',
      backgroundColor: night,
    },
    allowBackup: false, // a copy of the login would leave the phone
    permissions: ['CAMERA', 'READ_CONTACTS', 'POST_NOTIFICATIONS', 'VIBRATE'],
    // Libraries bring these along; nothing in the app needs them.
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_CONTACTS',
      'com.google.android.gms.permission.AD_ID',
    ],
    googleServicesFile: env('GOOGLE_SERVICES_FILE'),
    intentFilters: linkHost
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: { scheme: 'https', host: linkHost },
          },
        ]
      : [],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icons/favicon.png' },
  runtimeVersion: { policy: 'appVersion' },
  updates: { url: env('UPDATES_URL'), fallbackToCacheTimeout: 0 },
  experiments: { reactCompiler: true },
  plugins: [
    'expo-contacts',
    'expo-localization',
    'expo-screen-orientation',
    'expo-sharing',
    'expo-video',
    ['expo-font', { fonts: ['./assets/fonts'] }], // part of the app, so that no start waits for them
    ['expo-image-picker', { microphonePermission: false }],
    [
      'expo-notifications',
      { icon: './assets/icons/notification-icon.png', color: '#0085ff', defaultChannel: 'default' },
    ],
    ['expo-splash-screen', { image: './assets/icons/splash.png', imageWidth: 120, backgroundColor: night }],
    ['./scripts/withSystemLook.ts', { accent: '#0085ff' }],
    './scripts/withPressedLinks.ts',
    // Brings `expo-build-properties` in, but doesn't install it.
    ['react-native-share', { android: ['com.instagram.android'] }],
    [
      'react-native-fbsdk-next',
      {
        appID: env('FACEBOOK_APP_ID') ?? '000000000000000',
        // Without any, a press on its login ends the app.
        clientToken: env('FACEBOOK_CLIENT_TOKEN') ?? '00000000000000000000000000000000',
        displayName: 'Pelgra',
        scheme: `fb${env('FACEBOOK_APP_ID') ?? '000000000000000'}`,
        isAutoInitEnabled: false,
        autoLogAppEventsEnabled: false,
        advertiserIDCollectionEnabled: false,
      },
    ],
  ],
  extra: {
    stage,
    appUrl: env('APP_URL'),
    apiUrl: env('API_URL'),
    uploadsUrl: env('UPLOADS_URL'),
    facebookAppId: env('FACEBOOK_APP_ID'),
    linkHost,
    eas: { projectId: env('EAS_PROJECT_ID') },
  },
};

export default config;
