import { launchBrowser } from './browser';
import { checkBuild } from './checkBuild';

/** Unpacks the browser once, before several workers want it, and says early what is missing. */
export default async function setup() {
  if (!process.env.SITE_DIR) checkBuild('dist/web', 'npm run build:web');
  await (await launchBrowser()).close();
}
