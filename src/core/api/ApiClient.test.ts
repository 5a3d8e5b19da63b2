import { sessionLogoutRef } from '@/core/session/sessionLogoutRef';
import type { PickedFile } from '@/ui/media/pickedFile';

import { ApiClient } from './ApiClient';

function createClient(payload: unknown[] = []) {
  const send = vi.fn<typeof fetch>(async () =>
    Response.json({ status: 'success', payload }, { headers: { 'content-type': 'application/json' } }),
  );
  vi.stubGlobal('fetch', send);
  return { client: new ApiClient(), send };
}

afterEach(() => vi.unstubAllGlobals());

test('a query leaves out what has no value, and half of an emoji', async () => {
  const { client, send } = createClient();
  await client.get('/v2/x', {
    offset: 0,
    limit: 25,
    q: 'a&b ü\ud83d',
    all: false,
    gone: undefined,
    none: null,
  });
  expect(send.mock.calls[0]?.[0]).toMatch(/\/v2\/x\?offset=0&limit=25&q=a%26b%20%C3%BC&all=false&none$/);
});

test('an empty list is a list, a missing one is not', async () => {
  const { client } = createClient([
    { recordType: 'work', records: [] },
    { recordType: 'work', records: [{ id: 2 }] },
    { recordType: 'count', records: [{ total: 3 }], context: { complete: true } },
  ]);
  await expect(client.getRequiredRecords('/x', 'work')).resolves.toEqual([]);
  await expect(client.getRecords('/x', 'profile')).resolves.toBeNull();
  await expect(client.getRequiredRecords('/x', 'profile')).rejects.toThrow(
    'Expected profile records in response',
  );
  await expect(client.getRequiredRecord('/x', 'work')).rejects.toThrow('Expected work record in response');
  await expect(client.getRequiredRecordsWithContext('/x', 'count')).resolves.toEqual({
    records: [{ total: 3 }],
    context: { complete: true },
  });
});

test('a record that is missing from a list takes no other with it, and does not end the list', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { client } = createClient([{ recordType: 'work', records: [null, { id: 2 }] }]);
  await expect(client.getRequiredRecords('/x', 'work')).resolves.toEqual([{ id: 2 }]);
  await expect(client.getRequiredRecordsWithContext('/x', 'work')).resolves.toEqual({
    records: [{ id: 2 }],
    context: { complete: false },
  });
  expect(warn).toHaveBeenCalledTimes(2);
  warn.mockRestore();
});

test('bodies go as JSON, except form data and nothing at all', async () => {
  const { client, send } = createClient();
  const form = new FormData();
  await client.post('/x', {});
  await client.post('/x', { note: null, gone: undefined });
  await client.post('/x', form);
  await client.delete('/x');
  expect(send.mock.calls.map(([, init]) => [init?.method, init?.body])).toEqual([
    ['POST', '{}'],
    ['POST', '{"note":null}'],
    ['POST', form],
    ['DELETE', undefined],
  ]);
});

test('what a member asked for before leaving reaches nobody', async () => {
  const { client } = createClient([{ recordType: 'conversation', records: [{ id: 1 }] }]);
  const request = client.getRecords('/x', 'conversation');
  client.dropOpenRequests();
  await expect(request).rejects.toMatchObject({ name: 'ApiNetworkError' });
  await expect(client.getRecords('/x', 'conversation')).resolves.toHaveLength(1);
});

test('a late "unauthenticated" for a member who left does not log out the next one', async () => {
  const { client, send } = createClient();
  send.mockImplementation(async () => Response.json({ status: 'unauthenticated' }));
  const logOut = vi.fn();
  sessionLogoutRef.current = logOut;

  const request = client.get('/x');
  client.dropOpenRequests();
  await expect(request).rejects.toMatchObject({ name: 'ApiNetworkError' });
  expect(logOut).not.toHaveBeenCalled();
  await expect(client.get('/x')).rejects.toMatchObject({ name: 'ApiError' });
  expect(logOut).toHaveBeenCalledTimes(1);
  sessionLogoutRef.current = null;
});

describe('signed uploads', () => {
  const target = { url: 'https://files.example/1', uuid: 'u', extension: 'jpg' };
  const file = { name: 'Vela.Cover.JPG', blob: new Blob(['x'], { type: 'image/jpeg' }) } as PickedFile;

  test.each([
    ['Vela.Cover.JPG', 'jpg'],
    ['SCAN', 'scan'],
  ])('%s is signed as %s', async (name, extension) => {
    const { client, send } = createClient();
    await expect(client.signedUpload({ ...file, name }).response).rejects.toThrow('missing signed info');
    expect(JSON.parse(send.mock.calls[0]?.[1]?.body as string)).toEqual({
      extension,
      contentType: 'image/jpeg',
    });
  });

  test('an upload that is aborted while the address is asked for sends no file', async () => {
    const open = vi.fn();
    vi.stubGlobal('XMLHttpRequest', open);
    const { client } = createClient([{ recordType: 'signedUploadUrl', records: [target] }]);
    const upload = client.signedUpload(file);
    upload.abort();
    await expect(upload.response).resolves.toBeNull();
    expect(open).not.toHaveBeenCalled();
  });

  test('a file that arrives after its member left is not handed on', async () => {
    const { client } = createClient([{ recordType: 'signedUploadUrl', records: [target] }]);
    class Transfer {
      status = 200;
      responseText = '';
      upload = {};
      onload = () => {};
      open() {}
      setRequestHeader() {}
      send() {
        client.dropOpenRequests();
        this.onload();
      }
    }
    vi.stubGlobal('XMLHttpRequest', Transfer);
    await expect(client.signedUpload(file).response).rejects.toMatchObject({ name: 'ApiNetworkError' });
  });
});
