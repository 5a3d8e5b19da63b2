import type * as ReportErrorModule from './reportError';

async function loadWithReporter(sentryDsn: string) {
  const captureException = vi.fn();
  vi.resetModules();
  vi.doMock('@/core/settings/config', () => ({ config: { sentryDsn, stage: 'production' } }));
  vi.doMock('@/platform/crash', () => ({ Sentry: { captureException } }));
  const { reportError }: typeof ReportErrorModule = await import('./reportError');
  return { reportError, captureException };
}

afterEach(() => {
  vi.doUnmock('@/core/config');
  vi.doUnmock('@/platform/crash');
  vi.restoreAllMocks();
});

test.each([
  { name: 'ApiNetworkError', message: '' },
  { name: 'ApiBadResponse', rootError: new Error('"MAINTENANCE IN PROGRESS"') },
  { name: 'ChunkLoadError' },
  { type: 'PusherError', data: { code: 1006, message: 'Lost' } },
])('nobody needs to hear of %o', async (error) => {
  const { reportError, captureException } = await loadWithReporter('https://dsn');
  const warn = vi.spyOn(console, 'warn');
  reportError(error);
  expect(captureException).not.toHaveBeenCalled();
  expect(warn).not.toHaveBeenCalled();
});

test('what is no error travels as extra data, without secrets', async () => {
  const { reportError, captureException } = await loadWithReporter('https://dsn');
  reportError(
    { code: 3, cookie: 'sid=1' },
    { extra: { method: 'x', request: { accessToken: 'abc', headers: { 'set-cookie': 'sid=2' }, page: 2 } } },
  );
  expect(captureException).toHaveBeenCalledWith(expect.any(Error), {
    contexts: { data: { code: 3, method: 'x', request: { headers: {}, page: 2 } } },
  });

  reportError('late');
  expect(captureException).toHaveBeenLastCalledWith(expect.objectContaining({ message: 'late' }), {
    contexts: { data: { origError: 'late' } },
  });
});

test('an error goes as it is; a failing reporter harms nobody', async () => {
  const { reportError, captureException } = await loadWithReporter('https://dsn');
  const error = new Error('Broken');
  reportError(error);
  expect(captureException).toHaveBeenCalledWith(error, undefined);

  vi.spyOn(console, 'error').mockImplementation(() => {});
  captureException.mockImplementation(() => {
    throw new Error('Full');
  });
  expect(() => reportError(error)).not.toThrow();
});

test('without an address for reports the console tells', async () => {
  const { reportError, captureException } = await loadWithReporter('');
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  reportError(undefined);
  expect(captureException).not.toHaveBeenCalled();
  expect(warn).toHaveBeenCalledWith(
    'Error report (Sentry not configured):',
    expect.objectContaining({ message: 'Unknown error' }),
  );
});
