import { ApiError } from '@/core/api/ApiError';

import { PretendApi } from '../../../test/PretendApi';
import { isKnownSince, takeMoment } from './changes';
import { sendWish, sendWishes } from './sendWish';

const html = (status: number) =>
  new ApiError(new Response('<body>', { status }), undefined, { url: '' }, new Error('<body>'));
const offline = new ApiError(undefined, undefined, { url: '' });
const refused = new ApiError(new Response(), { status: 'userError', payload: [] }, { url: '' });

/** Takes what it is sent, and answers when the test says so. */
function createService() {
  const sent: unknown[] = [];
  const answers: { resolve: (value?: unknown) => void; reject: (error: Error) => void }[] = [];
  const send = (what: unknown) => {
    sent.push(what);
    return new Promise((resolve, reject) => answers.push({ resolve, reject }));
  };
  const settle = () => vi.advanceTimersByTimeAsync(0);
  const answer = async (error?: Error) => {
    const { resolve, reject } = answers.shift()!;
    if (error) reject(error);
    else resolve();
    await settle();
  };
  return { sent, send, settle, answer };
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('what the member wanted in between is never sent, and the last wish waits for the first answer', async () => {
  const { sent, send, settle, answer } = createService();
  const onSent = vi.fn();
  for (const wish of ['love', 'unlove', 'love again', 'unlove again']) {
    void sendWish('love/w1', { send: () => send(wish), onSent: () => onSent(wish) });
    await settle();
  }
  void sendWish('love/w2', { send: () => send('love another') });
  await settle();
  expect(sent).toEqual(['love', 'love another']);

  await answer();
  expect(sent).toEqual(['love', 'love another', 'unlove again']);
  await answer();
  await answer();
  expect(onSent.mock.calls).toEqual([['unlove again']]);
});

test.each([
  { failure: offline, what: 'no network' },
  { failure: html(502), what: 'a bad gateway' },
  { failure: html(200), what: 'the login page of a Wi-Fi' },
])('it is sent again after $what, until it arrives', async ({ failure }) => {
  const { sent, send, settle, answer } = createService();
  const [onSent, onRefused] = [vi.fn(), vi.fn()];
  const wish = sendWish('love/w1', { send: () => send('love'), onSent, onRefused });
  await settle();
  await answer(failure);
  await wish; // the first request is over
  await vi.advanceTimersByTimeAsync(2000);
  await answer(failure);
  await vi.advanceTimersByTimeAsync(3999);
  expect(sent).toHaveLength(2);
  await vi.advanceTimersByTimeAsync(1);
  await answer();
  await vi.advanceTimersByTimeAsync(600_000);
  expect(sent).toHaveLength(3);
  expect([onSent.mock.calls.length, onRefused.mock.calls.length]).toEqual([1, 0]);
});

test('what was wished in a tunnel goes out as soon as the network is back, which may break off again', async () => {
  const { sent, send, settle, answer } = createService();
  void sendWish('love/w1', { send: () => send('love') });
  await settle();
  for (const seconds of [2, 4, 8, 16, 32, 1]) {
    await answer(offline);
    await vi.advanceTimersByTimeAsync(seconds * 1000);
  }
  expect(sent).toHaveLength(6);
  window.dispatchEvent(new Event('online'));
  await settle();
  expect(sent).toHaveLength(7);

  await answer(offline);
  await vi.advanceTimersByTimeAsync(2000);
  expect(sent).toHaveLength(8);
  await answer();
});

test('who thinks better of it without a network waits for no pause', async () => {
  const { sent, send, settle, answer } = createService();
  void sendWish('love/w1', { send: () => send('love') });
  await settle();
  await answer(offline);
  void sendWish('love/w1', { send: () => send('unlove') });
  await settle();
  expect(sent).toEqual(['love', 'unlove']);
  await answer();
  await vi.advanceTimersByTimeAsync(600_000);
  expect(sent).toHaveLength(2);
});

test('what is read before it was sent again knows nothing of it', async () => {
  const { send, settle, answer } = createService();
  const isKnown = () => isKnownSince(takeMoment(), 'call/7');
  void sendWish('call/7/saved', { send: () => send('save') });
  await settle();
  await answer(offline);
  expect(isKnown()).toBe(false);
  void sendWish('call/7/saved', { send: () => send('forget') });
  await settle();
  await answer();
  expect(isKnown()).toBe(true); // what the member no longer wants is never sent
});

test('a refusal is told once, unless the member wants something else by then', async () => {
  const { sent, send, settle, answer } = createService();
  const onRefused = vi.fn();
  void sendWish('love/w1', { send: () => send('love'), onRefused });
  await settle();
  void sendWish('love/w1', { send: () => send('unlove'), onRefused });
  await settle();
  await answer(refused);
  expect(onRefused).not.toHaveBeenCalled();
  await answer(refused);
  await vi.advanceTimersByTimeAsync(600_000);
  expect(sent).toEqual(['love', 'unlove']);
  expect(onRefused).toHaveBeenCalledExactlyOnceWith(refused, ['love/w1']);
});

test('of several things in one request, those that changed meanwhile go their own way', async () => {
  const { sent, send, settle, answer } = createService();
  void sendWishes('follow', [1, 2, 3], { send: (ids) => send({ follow: ids }) });
  await settle();
  void sendWishes('follow', [2], { send: (ids) => send({ unfollow: ids }) });
  await settle();
  expect(sent).toEqual([{ follow: [1, 2, 3] }]);

  await answer(offline);
  await vi.advanceTimersByTimeAsync(2000);
  expect(sent.slice(1)).toEqual([{ unfollow: [2] }, { follow: [1, 3] }]);
  await answer();
  await answer();
});

test('nothing of a member who left is sent for the next one, who waits for nothing of theirs', async () => {
  const { sent, send, settle, answer } = createService();
  void sendWish('love/w1', { send: () => send('love') });
  void sendWish('love/w2', { send: () => send('love another') });
  await settle();
  void sendWish('love/w1', { send: () => send('unlove') });
  new PretendApi().dropOpenRequests();
  void sendWish('love/w1', { send: () => send('love of the next') });
  await settle();
  expect(sent).toEqual(['love', 'love another', 'love of the next']);

  await answer(offline);
  await answer(offline);
  await answer();
  await vi.advanceTimersByTimeAsync(600_000);
  expect(sent).toHaveLength(3);
});
