import { checkBuild } from '../e2e/checkBuild';

export default function setup() {
  if (!process.env.PHONE_DIR) checkBuild('dist/phone', 'node scripts/buildPhone.mjs phone');
}
