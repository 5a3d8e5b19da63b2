async function loadConfig(settings: typeof globalThis.pelgraSettings) {
  vi.resetModules();
  vi.stubGlobal('pelgraSettings', settings);
  return import('./config');
}

afterEach(() => {
  vi.unstubAllGlobals();
  vi.unstubAllEnvs();
});

test.each([
  { settings: {}, stage: 'production' },
  { settings: { stage: '' }, stage: 'production' },
  { settings: { stage: 'staging' }, stage: 'staging' },
])('$settings runs the stage $stage', async ({ settings, stage }) => {
  expect((await loadConfig(settings)).config).toMatchObject({ stage, appVersion: 14 });
});

test('an unknown stage stops the start', async () => {
  await expect(loadConfig({ stage: 'prod' })).rejects.toThrow('Invalid STAGE: prod');
});

test('in development the machine that serves the app answers for every host that is not set', async () => {
  const { config, localNetworkUrl } = await loadConfig({ stage: 'development', apiUrl: 'http://api.test:1' });
  expect(config.apiUrl).toBe('http://api.test:1');
  expect(config.appUrl).toBe(`${localNetworkUrl}:9000`);
  expect(config.uploadsUrl).toBe(`${localNetworkUrl}:9000`);
});

test('addresses for development never reach another stage', async () => {
  const { config } = await loadConfig({ stage: 'production', apiUrl: 'http://api.test:1' });
  expect(config.apiUrl).toMatch(/^https:/);
});

test('secrets come from the environment alone', async () => {
  expect((await loadConfig({})).config.stripeSecretKey).toBe('');
  vi.stubEnv('STRIPE_SECRET_KEY', 'sk_test');
  expect((await loadConfig({})).config.stripeSecretKey).toBe('sk_test');
});
