import { normalizeError, parsePusherError } from '@/core/errors';

test('anything thrown becomes an error that tells what it was', () => {
  const error = new TypeError('no');
  expect(normalizeError(error)).toBe(error);
  expect(normalizeError('late')).toMatchObject({ name: 'Error', message: 'late' });
  expect(normalizeError({ name: 'AbortError', message: 'stopped' })).toMatchObject({
    name: 'AbortError',
    message: 'stopped',
  });
  expect(normalizeError({ token: 'abc' }).message).toBe('Unknown error');
  expect(normalizeError(undefined).message).toBe('Unknown error');
  expect(normalizeError(Object.create(null))).toBeInstanceOf(Error);
});

test.each([
  {
    data: { type: 'PusherError', data: { code: 4004, message: 'Over quota' } },
    gives: 'Pusher error: PusherError 4004 - Over quota',
  },
  {
    data: { type: 'WebSocketError', error: { data: { code: 4100, message: 'Busy' } } },
    gives: 'Pusher error: WebSocketError 4100 - Busy',
  },
  { data: { type: 'PusherError', data: { code: 4201, message: 'No answer' } }, gives: undefined },
  { data: { type: 'WebSocketError', error: {} }, gives: undefined },
  { data: { type: 'PusherError', data: { code: '4004', message: 'Code as text' } }, gives: undefined },
])('$data reports $gives', ({ data, gives }) => {
  expect(parsePusherError(data)?.error.message).toBe(gives);
});
