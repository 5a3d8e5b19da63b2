import type { NotificationMessage } from './inAppNotifications';

const channels = new Map<string, (message: unknown) => void>();
const connect = vi.fn(() => ({
  subscribe: (channel: string, _event: string, listener: (message: unknown) => void) =>
    void channels.set(channel, listener),
  unsubscribe: (channel: string) => void channels.delete(channel),
  onError: () => {},
  onOpen: () => {},
}));
vi.mock('@/platform/realtime', () => ({ connect }));

async function load() {
  vi.resetModules();
  return { ...(await import('./realtime')), ...(await import('./inAppNotifications')) };
}

beforeEach(() => {
  vi.useFakeTimers();
  channels.clear();
  connect.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const titles = (listener: ReturnType<typeof vi.fn>) =>
  listener.mock.calls.map(([message]) => (message as NotificationMessage).request.content.title);

test('listeners hear the channel of the profile that was subscribed last', async () => {
  const { subscribeToInAppNotifications } = await load();
  const [first, second] = [vi.fn(), vi.fn()];
  subscribeToInAppNotifications(1, first);
  const end = subscribeToInAppNotifications(2, second);
  expect([...channels.keys()]).toEqual(['private-profile-2']);

  channels.get('private-profile-2')?.('{"title": "Loved"}');
  expect(first).not.toHaveBeenCalled(); // filters come first, listeners a turn later
  vi.runAllTimers();
  end();
  channels.get('private-profile-2')?.({ title: 'Followed' });
  vi.runAllTimers();

  expect(titles(first)).toEqual(['Loved', 'Followed']);
  expect(titles(second)).toEqual(['Loved']);
  expect(connect).toHaveBeenCalledTimes(1);
});

test('after a logout the channel is silent until somebody logs in', async () => {
  const { subscribeToInAppNotifications, leaveInAppNotifications } = await load();
  subscribeToInAppNotifications(1, vi.fn());
  leaveInAppNotifications();
  expect(channels.size).toBe(0);

  subscribeToInAppNotifications(1, vi.fn());
  expect([...channels.keys()]).toEqual(['private-profile-1']);
  expect(connect).toHaveBeenCalledTimes(1);
});

test('a filter vetoes, a broken listener or filter stops nobody', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  const { subscribeToInAppNotifications, registerInAppNotificationFilter } = await load();
  const listener = vi.fn();
  subscribeToInAppNotifications(1, () => {
    throw new Error('broken');
  });
  subscribeToInAppNotifications(1, listener);
  registerInAppNotificationFilter(() => {
    throw new Error('broken');
  });
  const end = registerInAppNotificationFilter(({ request }) => request.content.title !== 'Muted');
  const later = vi.fn();
  registerInAppNotificationFilter(later);

  for (const title of ['Muted', 'Heard']) channels.get('private-profile-1')?.({ title });
  end();
  channels.get('private-profile-1')?.({ title: 'Muted' });
  vi.runAllTimers();

  expect(titles(listener)).toEqual(['Heard', 'Muted']);
  expect(later).toHaveBeenCalledTimes(3); // every filter sees every message
});

test('messages are read with care', async () => {
  const log = vi.spyOn(console, 'log').mockReturnValue();
  const { parsePusherNotification, subscribeToInAppNotifications } = await load();
  const data = { path: '/ana' };
  const read = (message: unknown) => parsePusherNotification(message)?.request;

  expect(read(JSON.stringify({ title: 'Loved', subtitle: 3, data }))).toEqual({
    identifier: '1',
    content: { title: 'Loved', subtitle: null, body: null, data, sound: null },
    trigger: { type: 'unknown' },
  });
  for (const message of ['not JSON', '3', null, undefined]) expect(read(message)).toBeUndefined();
  expect(read({})).toMatchObject({ identifier: '2', content: { data: {} } });

  subscribeToInAppNotifications(1, vi.fn());
  channels.get('private-profile-1')?.('not JSON');
  expect(log).toHaveBeenCalledWith('Invalid pusher notification received', 'not JSON');
});

test.each([
  { badge: 3, vetoed: false, setsBadge: true },
  { badge: 3, vetoed: true, setsBadge: false },
  { badge: undefined, vetoed: false, setsBadge: false },
])('a push in the foreground with badge $badge, vetoed: $vetoed', async ({ badge, vetoed, setsBadge }) => {
  const { handleInAppNotification, registerInAppNotificationFilter } = await load();
  registerInAppNotificationFilter(() => (vetoed ? false : undefined));
  const content = { title: null, subtitle: null, body: null, data: {}, sound: null, badge };

  const answer = handleInAppNotification({ date: 0, request: { identifier: '1', content, trigger: null } });
  expect(await answer).toEqual({ shouldShowAlert: false, shouldPlaySound: false, shouldSetBadge: setsBadge });
});
