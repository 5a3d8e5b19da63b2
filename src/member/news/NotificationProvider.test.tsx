import { act, render, waitFor } from '@testing-library/react';

import { passesInAppNotificationFilters, type NotificationMessage } from '@/core/push/inAppNotifications';
import { reportOpening } from '@/core/push/reconnect';
import {
  type OnboardingStatus,
  SessionContext,
  useSession,
  useSessionContext,
} from '@/core/session/SessionProvider';
import { markFirstScreenShown, whenFirstScreenShown } from '@/core/start/firstScreen';
import { addAccountToStoreState } from '@/core/store/accountStore';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import { trackEvent } from '@/core/tracking/tracking';
import { getLastTap } from '@/platform/push';
import type { PushTap } from '@/platform/push.types';

import { AppProviders } from '../../../test/AppProviders';
import { ana, createSession } from '../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../test/PretendApi';
import { setDismissedBroadcastStates } from './dismissedBroadcasts';
import {
  NotificationProvider,
  useNotificationContext,
  useSilenceInAppNotifications,
  NotificationContext,
  type NotificationContextValue,
} from './NotificationProvider';

vi.mock('@/core/push/realtime', () => ({ subscribeToInAppNotifications: () => () => {} }));
vi.mock('@/core/tracking/tracking', () => ({ trackEvent: vi.fn() }));
vi.mock('@/platform/push', async (importOriginal) => ({
  ...(await importOriginal<typeof import('@/platform/push')>()),
  getLastTap: vi.fn(() => null),
}));

const GET_COUNTS = 'GET /v2/profiles/ana/notification-counts';
const CHECK = 'POST /v2/profiles/ana/checked-activity';
const countsOf = (slug: string, unseenNotificationCount: number) => ({
  slug,
  unseenNotificationCount,
  unseenConversationCount: 1,
  unseenSubmissionCount: 0,
  dateCheckedActivity: 500,
});
const session = { ...createSession(), account: { email: null, dateCheckedActivity: 500 } };

beforeAll(async () => {
  markFirstScreenShown();
  await whenFirstScreenShown();
});
beforeEach(() => localStorage.clear());

function createApi(...counts: object[]) {
  return new PretendApi()
    .on(GET_COUNTS, { notificationCounts: counts })
    .on('GET /v2/profiles/ana/count-unseen-posted-job-posts', { count: [{ total: 2 }] })
    .on('GET /v2/profiles/ana/count-unseen-applied-contracts', {})
    .on('GET /v2/profiles/ana/push-notification-settings', {
      pushNotificationSetting: [{ id: 1, notificationType: 'love', enabled: false }],
    })
    .on('GET /v2/broadcast-messages-active', {})
    .on(CHECK, {});
}

function renderCounts(apiClient: PretendApi) {
  const app = { drawings: 0 } as { drawings: number; counts: ReturnType<typeof useNotificationContext> };
  function Badge() {
    app.drawings += 1;
    app.counts = useNotificationContext('ana');
    return null;
  }
  render(
    <AppProviders apiClient={apiClient} session={session}>
      <NotificationProvider>
        <Badge />
      </NotificationProvider>
    </AppProviders>,
  );
  return app;
}

test('the member and the organisations they manage are counted together', async () => {
  const app = renderCounts(createApi(countsOf('ana', 3), countsOf('vela', 4)));
  expect(app.counts).toMatchObject({ totalUnseenCount: 0, info: { unseenNotificationCount: null } });

  await waitFor(() => expect(app.counts.totalUnseenCount).toBe(9));
  expect(app.counts.info).toMatchObject({ unseenPostedJobPostCount: 2, unseenAppliedJobPostCount: null });

  const { drawings } = app;
  await act(async () => app.counts.refreshCounts?.());
  expect(app.drawings).toBe(drawings); // the same answer draws nothing
});

test('what came before the app listens for news counts as soon as it does', async () => {
  const apiClient = createApi(countsOf('ana', 3));
  const app = renderCounts(apiClient);
  await waitFor(() => expect(app.counts.info?.unseenNotificationCount).toBe(3));
  apiClient.on(GET_COUNTS, { notificationCounts: [countsOf('ana', 4)] });
  act(() => reportOpening(false));
  await waitFor(() => expect(app.counts.info?.unseenNotificationCount).toBe(4));
});

test('nothing is counted for new members until they have answered the first questions', async () => {
  const apiClient = createApi(countsOf('ana', 3));
  function Member({ status }: { readonly status: OnboardingStatus }) {
    const context = { ...useSessionContext(), onboardingStatus: status };
    return (
      <SessionContext value={context}>
        <NotificationProvider>{null}</NotificationProvider>
      </SessionContext>
    );
  }
  const { rerender } = render(<Member status="incomplete" />, {
    wrapper: ({ children }) => (
      <AppProviders apiClient={apiClient} session={session}>
        {children}
      </AppProviders>
    ),
  });
  await act(async () => {});
  expect(apiClient.received(GET_COUNTS)).toHaveLength(0);
  rerender(<Member status="complete" />);
  await waitFor(() => expect(apiClient.received(GET_COUNTS)).toHaveLength(1));
});

test("unseen broadcasts count for the member's own profile until they are dismissed", async () => {
  const apiClient = createApi(countsOf('ana', 3), countsOf('vela', 4)).on(
    'GET /v2/broadcast-messages-active',
    {
      broadcastMessage: [
        { id: 1, createNotifications: false },
        { id: 2, createNotifications: true },
        {
          id: 3,
          createNotifications: false,
          targetProfileSearchParams: { clientParams: { currentPlatform: 'ios' } },
        },
      ],
    },
  );
  const app = renderCounts(apiClient);
  await waitFor(() => expect(app.counts.info?.unseenNotificationCount).toBe(4));
  expect(app.counts.allInfoBySlug.vela?.unseenNotificationCount).toBe(4);
  const { path } = apiClient.requests.find(({ name }) => name === 'GET /v2/broadcast-messages-active')!;
  expect(path).toContain('dateActivatedAfter=500');

  await setDismissedBroadcastStates([{ broadcastId: 1, dateDismissed: 600, dismissTimeoutMs: null }]);
  await act(async () => app.counts.refreshCounts?.());
  expect(app.counts.info?.unseenNotificationCount).toBe(3);
});

test('an older answer replaces neither newer counts nor a check made since', async () => {
  const older = createDelayedAnswer();
  const apiClient = createApi().on(GET_COUNTS, older.answer);
  const app = renderCounts(apiClient);

  apiClient.on(GET_COUNTS, { notificationCounts: [countsOf('ana', 5)] });
  await act(async () => app.counts.refreshCounts?.());
  expect(app.counts.info?.unseenNotificationCount).toBe(5);
  await act(async () => older.resolve({ notificationCounts: [countsOf('ana', 8)] }));
  expect(app.counts.info?.unseenNotificationCount).toBe(5);

  const beforeCheck = createDelayedAnswer();
  apiClient.on(GET_COUNTS, beforeCheck.answer);
  act(() => void app.counts.refreshCounts?.());
  await act(async () => app.counts.recordActivityCheck?.());
  await act(async () =>
    beforeCheck.resolve({ notificationCounts: [{ ...countsOf('ana', 5), unseenConversationCount: 2 }] }),
  );
  expect(app.counts.info).toMatchObject({ unseenNotificationCount: 0, unseenConversationCount: 2 });
});

test.each([
  { data: { path: '/ana/works', notificationType: 'love' }, checks: 1 },
  { data: { path: '/works/a1', notificationType: 'comment', toProfileId: ana.id }, checks: 1 },
  { data: { path: '/works/a1', notificationType: 'comment', toProfileId: 20 }, checks: 0 }, // a business's
  { data: { path: '/inbox/3', notificationType: 'message' }, checks: 0 },
  { data: { path: '/ana/messages?conversationId=5', notificationType: 'message' }, checks: 0 },
  { data: { path: '/vela', submissionId: 4 }, checks: 0 },
])('a press on a push to $data.path records $checks checks', async ({ data, checks }) => {
  vi.mocked(trackEvent).mockClear();
  const apiClient = createApi(countsOf('ana', 3));
  renderCounts(apiClient);

  const detail = { request: { content: { data } } };
  await act(async () => void window.dispatchEvent(new CustomEvent('pelgra:push-tap', { detail })));
  expect(apiClient.received(CHECK)).toHaveLength(checks);
  expect(trackEvent).toHaveBeenCalledExactlyOnceWith(session, {
    type: 'openedPushNotification',
    data: { path: data.path, notificationType: data.notificationType ?? null },
  });
});

test('the push that started the app counts like any other, once', async () => {
  vi.mocked(trackEvent).mockClear();
  const tap = { notification: { request: { identifier: '7', content: { data: { path: '/ana/works' } } } } };
  vi.mocked(getLastTap).mockReturnValue(tap as unknown as PushTap);
  const apiClient = createApi(countsOf('ana', 3));
  renderCounts(apiClient);
  renderCounts(apiClient);
  await waitFor(() => expect(apiClient.received(CHECK)).toHaveLength(1));
  expect(trackEvent).toHaveBeenCalledTimes(1);
});

test('what the member switched off for pushes gets no notice, and still reaches counts and lists', async () => {
  let context: NotificationContextValue | null = null;
  render(
    <AppProviders apiClient={createApi()} session={session}>
      <NotificationProvider>
        <NotificationContext.Consumer>
          {(value) => {
            context = value;
            return null;
          }}
        </NotificationContext.Consumer>
      </NotificationProvider>
    </AppProviders>,
  );
  const tell = (notificationType: string) =>
    ({
      request: { content: { data: { notificationType, toProfileId: 7, fromProfile: ana } } },
    }) as unknown as NotificationMessage;
  await waitFor(() => expect(context?.isNoticeWanted(tell('love'))).toBe(false));
  expect(context!.isNoticeWanted(tell('comment'))).toBe(true);
  expect(passesInAppNotificationFilters(tell('love'))).toBe(true);
});

test('quiet lasts until the last screen that asks for it has gone', () => {
  let isSilenced: boolean | undefined;
  function Screen({ enabled }: { enabled?: boolean }) {
    useSilenceInAppNotifications(enabled);
    return null;
  }
  const tree = (...screens: (boolean | undefined)[]) => (
    <AppProviders apiClient={createApi()} session={session}>
      <NotificationProvider>
        {screens.map((enabled, index) => (
          <Screen key={index} enabled={enabled} />
        ))}
        <NotificationContext.Consumer>
          {(context) => {
            isSilenced = context?.inAppNotificationsSilenced;
            return null;
          }}
        </NotificationContext.Consumer>
      </NotificationProvider>
    </AppProviders>
  );

  const { rerender } = render(tree(false));
  expect(isSilenced).toBe(false);
  rerender(tree(true, undefined));
  expect(isSilenced).toBe(true);
  rerender(tree(true));
  expect(isSilenced).toBe(true);
  rerender(tree());
  expect(isSilenced).toBe(false);
});

test('what waits for a member counts once after they have changed their username', async () => {
  const apiClient = createApi(countsOf('ana', 3));
  for (const path of ['count-unseen-posted-job-posts', 'count-unseen-applied-contracts'])
    apiClient.on(`GET /v2/profiles/ana-prado/${path}`, {});
  apiClient.on('GET /v2/profiles/ana-prado/notification-counts', {
    notificationCounts: [countsOf('ana-prado', 3)],
  });
  let total: number | null = null;
  function Badge() {
    total = useNotificationContext(useSession().profile?.slug).totalUnseenCount;
    return null;
  }
  const store = createStore(getEmptyStoreState());
  render(
    <AppProviders apiClient={apiClient} session={session} store={store}>
      <NotificationProvider>
        <Badge />
      </NotificationProvider>
    </AppProviders>,
  );
  await waitFor(() => expect(total).toBe(4));

  act(() => store.setState((state) => addAccountToStoreState(state, createSession({ slug: 'ana-prado' }))));
  await waitFor(() =>
    expect(apiClient.received('GET /v2/profiles/ana-prado/notification-counts')).toHaveLength(1),
  );
  await act(async () => {});
  expect(total).toBe(4);
});
