// Starts the gallery of the app's controls, also beside the app, or builds it: `gallery.mjs export [FOLDER]`.
import { expo } from './expo.mjs';

process.env.EXPO_OVERRIDE_METRO_CONFIG = 'gallery/metro.config.js';

if (process.argv[2] === 'export') {
  const build = expo(['export', '--platform', 'web', '--output-dir', process.argv[3] ?? 'dist/gallery']);
  build.on('exit', (code) => process.exit(code ?? 1));
} else {
  process.env.PORT = '9001';
  for (const name of ['APP_URL', 'API_URL', 'UPLOADS_URL']) process.env[name] = 'http://localhost:9001';
  process.argv.push('--port', '8082');
  await import('./start.mjs');
}
