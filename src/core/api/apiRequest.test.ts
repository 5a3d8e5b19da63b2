import { sessionLogoutRef } from '@/core/session/sessionLogoutRef';
import { config } from '@/core/settings/config';

import { isUnanswered } from './ApiError';
import { apiRequest, apiUpload, blobUpload } from './apiRequest';

function answerWith(body: unknown, { status = 200, type = 'application/json; charset=utf-8' } = {}) {
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  const send = vi.fn<typeof fetch>(
    async () => new Response(text, { status, headers: { 'content-type': type } }),
  );
  vi.stubGlobal('fetch', send);
  return send;
}

afterEach(() => {
  vi.unstubAllGlobals();
  sessionLogoutRef.current = null;
});

test('the envelope alone judges an answer', async () => {
  const send = answerWith({ status: 'success', payload: [] }, { status: 500 });
  const { apiResponse } = await apiRequest('/v2/works/feedV2', { method: 'POST', body: '{}' });

  expect(apiResponse.status).toBe('success');
  expect(send).toHaveBeenCalledWith(`${config.apiUrl}/api/v2/works/feedV2`, {
    method: 'POST',
    body: '{}',
    credentials: 'include',
    headers: {
      Pragma: 'no-cache',
      'Cache-Control': 'no-cache, no-store',
      'Content-Type': 'application/json',
    },
    signal: expect.any(AbortSignal) as AbortSignal,
  });
});

test('the web application answers beside the API', async () => {
  const send = answerWith({ status: 'success' });
  await apiRequest('/../app-api/caching/notable-publishers');
  expect(send.mock.calls[0]?.[0]).toBe(`${config.appUrl}/app-api/caching/notable-publishers`);
});

const page = (text: string) => `<html><body class="x">${text}</body></html>`;

test.each([
  { answer: { status: 'notFound', data: { message: 'Gone' } }, name: 'ApiNotFoundError', message: 'Gone' },
  { answer: { status: 'userError', data: { message: 42 } }, name: 'ApiUserError', message: '42' },
  {
    answer: { status: 'userError', data: { errorType: 'badImageFormat' } },
    name: 'ApiUserError',
    message: '[badImageFormat]: API request failed',
  },
  {
    answer: { status: 'redirect', data: { message: 'x' } },
    name: 'ApiRedirectError',
    message: 'API request failed',
  },
  { answer: { status: 'constructor' }, name: 'ApiError', message: 'API request failed' },
  { answer: 'null', name: 'ApiUnknownError', message: 'Something went wrong.' },
  { answer: '{"status":', name: 'ApiBadResponse', message: 'Something went wrong.' },
  {
    answer: page('Maintenance   in progress'),
    type: 'text/html',
    name: 'ApiBadResponse',
    message: 'Something went wrong.',
    root: '"Maintenance in progress"',
  },
  {
    answer: page('x'.repeat(100)),
    type: 'text/html',
    name: 'ApiBadResponse',
    message: 'Something went wrong.',
    root: `"${'x'.repeat(100)}..."`,
  },
])('$answer fails as $name', async ({ answer, type, name, message, root }) => {
  answerWith(answer, { type });
  const error = await apiRequest('/v2/x').catch((failure: unknown) => failure);
  expect(error).toMatchObject({ name, message });
  if (root) expect(error).toMatchObject({ rootError: { message: root } });
});

test('without a connection the error says so, and repeats no secrets', async () => {
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
  const error = await apiRequest('/v2/app-session?invite=abc&limit=2', { cookie: 'sid=1' }).catch(
    (failure: unknown) => failure,
  );
  expect(error).toMatchObject({
    name: 'ApiNetworkError',
    message: 'Network Connection Error',
    info: { url: `${config.apiUrl}/api/v2/app-session?invite=…&limit=2` },
  });
  expect(JSON.stringify(error)).not.toMatch(/sid|abc/);
});

test('a request waits a minute for its answer, and no longer than it takes', async () => {
  vi.useFakeTimers();
  answerWith({ status: 'success' });
  await apiRequest('/v2/x');
  expect(vi.getTimerCount()).toBe(0);

  vi.stubGlobal('fetch', (_url: string, { signal }: { signal: AbortSignal }) => {
    return new Promise((_, fail) => signal.addEventListener('abort', () => fail(new Error('Aborted'))));
  });
  const lost = expect(apiRequest('/v2/x')).rejects.toMatchObject({ name: 'ApiNetworkError' });
  await vi.advanceTimersByTimeAsync(60_000);
  await lost;
  vi.useRealTimers();
});

test('an answer "unauthenticated" logs the member out before it fails', async () => {
  answerWith({ status: 'unauthenticated' });
  const logOut = vi.fn();
  sessionLogoutRef.current = logOut;
  await expect(apiRequest('/v2/x')).rejects.toMatchObject({ name: 'ApiError' });
  expect(logOut).toHaveBeenCalledOnce();
});

describe('uploads', () => {
  class FakeRequest {
    static last: FakeRequest;
    upload: { onprogress?: (event: { loaded: number; total: number }) => void } = {};
    headers: Record<string, string> = {};
    status = 0;
    statusText = '';
    responseText = '';
    withCredentials = false;
    onload?: () => void;
    onerror?: () => void;
    onabort?: () => void;
    opened: unknown[] = [];

    constructor() {
      FakeRequest.last = this;
    }
    open(...args: unknown[]) {
      this.opened = args;
    }
    setRequestHeader(name: string, value: string) {
      this.headers[name] = value;
    }
    send() {}
    abort() {
      this.onabort?.();
    }
    answer(status: number, responseText: string, statusText = '') {
      Object.assign(this, { status, responseText, statusText });
      this.onload?.();
    }
  }

  beforeEach(() => vi.stubGlobal('XMLHttpRequest', FakeRequest));

  test('a signed upload is finished by an empty answer', async () => {
    const { response } = blobUpload('https://files.example/1', new Blob(['x']), {
      method: 'PUT',
      contentType: 'image/jpeg',
      withCredentials: false,
    });
    FakeRequest.last.answer(200, '');
    await expect(response).resolves.toBe('');
    expect(FakeRequest.last).toMatchObject({
      opened: ['PUT', 'https://files.example/1', true],
      headers: { 'Content-Type': 'image/jpeg' },
      withCredentials: false,
    });
  });

  test('an aborted upload gives null and reports no more progress', async () => {
    const onProgress = vi.fn();
    const { response, abort } = apiUpload('/v2/files', new FormData(), { onProgress });
    const { upload } = FakeRequest.last;
    upload.onprogress?.({ loaded: 1, total: 3 });
    abort();
    upload.onprogress?.({ loaded: 2, total: 3 });
    await expect(response).resolves.toBeNull();
    expect(onProgress.mock.calls).toEqual([[{ loaded: 1, total: 3 }]]);
  });

  test.each([
    {
      status: 413,
      statusText: 'Payload Too Large',
      error: { name: 'ApiNetworkError', rootError: { message: 'Payload Too Large' } },
    },
    {
      status: 200,
      text: '{"status":"userError","data":{"message":"Too dark"}}',
      error: { name: 'ApiUserError', message: 'Too dark' },
    },
    { status: 200, text: '', error: { name: 'ApiNetworkError' } },
    { status: 200, text: '<html>', error: { name: 'ApiNetworkError' } },
  ])(
    'HTTP $status with "$text" fails an upload to the service',
    async ({ status, text = '', statusText, error }) => {
      const { response } = apiUpload('/v2/files', new FormData());
      FakeRequest.last.answer(status, text, statusText);
      await expect(response).rejects.toMatchObject(error);
    },
  );

  test('a signed upload that fails says how', async () => {
    const refused = blobUpload('https://files.example/1', new Blob([]));
    FakeRequest.last.answer(403, '');
    await expect(refused.response).rejects.toMatchObject({
      name: 'UploadRefusedError', // whose words no member reads
      message: 'Upload failed with HTTP status 403',
    });

    const lost = blobUpload('https://files.example/1', new Blob([]));
    FakeRequest.last.onerror?.();
    await expect(lost.response).rejects.toThrow('Upload failed');
  });

  test('an upload that nobody takes any more fails; a slow one does not', async () => {
    vi.useFakeTimers();
    const { response } = blobUpload('https://files.example/1', new Blob([]));
    const failure = response.catch((error: unknown) => error);
    const onFailure = vi.fn();
    void failure.then(onFailure);
    const { upload } = FakeRequest.last;
    for (let loaded = 1; loaded < 10; loaded += 1) {
      await vi.advanceTimersByTimeAsync(100_000);
      upload.onprogress?.({ loaded, total: 10 });
    }
    expect(onFailure).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(200_000);
    expect(isUnanswered(await failure)).toBe(true);
    vi.useRealTimers();
  });
});
