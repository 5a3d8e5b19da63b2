import { spawn } from 'node:child_process';
import { once } from 'node:events';

import { expect } from 'vitest';

import { note } from './figures';

const PATIENCE = 20 * 60_000;

test('the tests are quick enough to be run', { timeout: PATIENCE }, async () => {
  const env = { ...process.env };
  for (const ownSetting of ['NODE_ENV', 'SITE_DIR', 'VITEST']) delete env[ownSetting];

  const start = performance.now();
  const [code] = (await once(spawn('npm', ['test'], { env, stdio: 'ignore' }), 'exit')) as [number | null];
  expect(code, 'what npm test says').toBe(0);
  note('the whole of npm test', (performance.now() - start) / 60_000, 5, 'minutes');
});
