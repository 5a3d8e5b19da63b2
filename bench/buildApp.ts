import { once } from 'node:events';

import { expo } from '../scripts/expo.mjs';

/** Builds the app as it is published, unless SITE_DIR names one that is built. */
export default async function buildApp() {
  if (process.env.SITE_DIR) return;
  const args = ['export', '--platform', 'web', '--source-maps', '--output-dir', 'dist/bench'];
  const build = expo(args, {
    NODE_ENV: 'production',
    EXPO_OVERRIDE_METRO_CONFIG: 'bench/metro.config.js',
  });
  const [code] = (await once(build, 'exit')) as [number | null];
  if (code !== 0) throw new Error('The app could not be built');
}
