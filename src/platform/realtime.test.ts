import { connect } from './realtime';

class Stream extends EventTarget {
  static opened: Stream[] = [];
  isClosed = false;
  constructor(readonly url: string) {
    super();
    Stream.opened.push(this);
  }
  close() {
    this.isClosed = true;
  }
}

const authorise = vi.fn(async () => new Response());
const last = () => Stream.opened.at(-1)!;

function subscribe() {
  const messages: unknown[] = [];
  const onOpen = vi.fn();
  const connection = connect('key', { cluster: 'mt1', authEndpoint: 'http://api.test/api/v2/auth' });
  connection.subscribe('private-profile-7', 'news', (message) => messages.push(message));
  connection.onOpen(onOpen);
  return { connection, messages, onOpen };
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('EventSource', Stream);
  vi.stubGlobal('fetch', authorise);
  Stream.opened = [];
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('messages arrive, after a lost stream too, until the channel is left', async () => {
  const { connection, messages, onOpen } = subscribe();
  await vi.advanceTimersByTimeAsync(0);
  last().dispatchEvent(new Event('open'));
  expect(onOpen.mock.calls).toEqual([[false]]);
  expect(last().url).toBe('http://api.test/realtime/private-profile-7');
  last().dispatchEvent(new MessageEvent('news', { data: 'one' }));

  for (const pause of [1000, 2000, 4000]) {
    const lost = last();
    lost.dispatchEvent(new Event('error'));
    expect(lost.isClosed).toBe(true);
    await vi.advanceTimersByTimeAsync(pause - 1);
    expect(last()).toBe(lost);
    await vi.advanceTimersByTimeAsync(1);
    expect(last()).not.toBe(lost);
  }
  last().dispatchEvent(new MessageEvent('news', { data: 'two' }));
  expect(messages).toEqual(['one', 'two']);
  last().dispatchEvent(new Event('open'));
  expect(onOpen.mock.calls).toEqual([[false], [true]]); // once, with the streams that never opened in between

  last().dispatchEvent(new Event('error'));
  connection.unsubscribe('private-profile-7');
  await vi.advanceTimersByTimeAsync(60_000);
  expect(Stream.opened).toHaveLength(4);
});

test('a member who may not listen gets no stream', async () => {
  authorise.mockResolvedValueOnce(new Response(null, { status: 403 }));
  subscribe();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(Stream.opened).toHaveLength(0);
});

test('a channel left while the service is still being asked stays closed', async () => {
  subscribe().connection.unsubscribe('private-profile-7');
  await vi.advanceTimersByTimeAsync(60_000);
  expect(Stream.opened).toHaveLength(0);
});
