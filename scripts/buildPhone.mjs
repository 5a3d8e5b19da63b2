// Builds the Android bundles that the tests run without a phone: all, or those named on the command line. Most tests need
// "phone" only.
import { once } from 'node:events';

import { expo } from './expo.mjs';

const GALLERY = { EXPO_OVERRIDE_METRO_CONFIG: 'gallery/metro.config.js' };

/** In development React Native checks more, and tells names. */
const BUNDLES = {
  phone: { args: ['--dev'] },
  'phone-gallery': { args: ['--dev'], env: GALLERY },
  'phone-release': { args: [] },
};

const names = process.argv.length > 2 ? process.argv.slice(2) : Object.keys(BUNDLES);
for (const name of names) {
  const { args, env } = BUNDLES[name];
  const build = expo(
    [
      'export',
      '--platform',
      'android',
      '--no-bytecode',
      '--no-minify',
      ...args,
      '--output-dir',
      `dist/${name}`,
    ],
    { STAGE: 'development', ...env },
  );
  const [code] = await once(build, 'exit');
  if (code !== 0) process.exit(code ?? 1);
}
