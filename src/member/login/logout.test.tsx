import { act, render, waitFor } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import { createAutosave } from '@/core/requests/autosave';
import { change } from '@/core/requests/changes';
import { getLastLoginInfo, saveLastLoginInfo } from '@/core/session/lastLogin';
import { sessionLogoutRef } from '@/core/session/sessionLogoutRef';
import { useSessionContext } from '@/core/session/SessionProvider';
import { setValue } from '@/core/storage/storage';
import { getUnsent, keepUnsent, setUnsentOwner } from '@/core/storage/unsent';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import { NotificationProvider } from '@/member/news/NotificationProvider';
import { getPermission } from '@/platform/push';
import { showAlertDialog, showConfirmDialog } from '@/ui/dialogs/alertDialogs';

import { AppProviders } from '../../../test/AppProviders';
import { ana, createSession } from '../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../test/PretendApi';
import { SessionLogoutRefWatcher, useSessionLogout } from './logout';

vi.mock('@/ui/dialogs/alertDialogs', () => ({
  dropAlertDialogs: vi.fn(),
  showAlertDialog: vi.fn(async () => null),
  showConfirmDialog: vi.fn(async () => true),
}));

vi.mock('@/platform/push', async (importOriginal) => ({
  ...(await importOriginal<typeof import('@/platform/push')>()),
  getPermission: vi.fn(async () => ({ status: 'denied' })),
  getNativeToken: async () => ({ type: 'android', data: 'native' }),
  getPushToken: async () => 'push-token',
}));

const unauthenticated = new ApiError(new Response(), { status: 'unauthenticated' }, { url: '' });

beforeEach(() => localStorage.clear());

function renderApp(apiClient: PretendApi) {
  const store = createStore({ ...getEmptyStoreState(), profilesBySlug: { ana } });
  const app = {} as {
    logOut: () => Promise<void>;
    askToLogOut: () => Promise<void>;
    session: ReturnType<typeof useSessionContext>;
  };
  function Probe() {
    app.logOut = useSessionLogout({ confirm: false });
    app.askToLogOut = useSessionLogout({ confirm: true });
    app.session = useSessionContext();
    return null;
  }
  render(
    <AppProviders apiClient={apiClient} store={store} session={createSession()}>
      <NotificationProvider>
        <Probe />
        <SessionLogoutRefWatcher />
      </NotificationProvider>
    </AppProviders>,
  );
  return { app, store };
}

test('a logout leaves nothing of the member, also while no navigation is mounted', async () => {
  const apiClient = new PretendApi()
    .on('GET /v2/app-session', { session: [{}] })
    .on('GET /v2/profiles/ana/last-login-method', { loginMethod: [{ loginMethod: 'email' }] })
    .on('POST /v2/logout', {});
  const { app, store } = renderApp(apiClient);
  await setValue('pelgraTracking', { session: { dateCreated: Date.now() }, pageViews: [] });
  await setValue('savedState', { navState: {} });

  await act(() => app.logOut());
  expect(apiClient.received('POST /v2/logout')).toEqual([{}]);
  expect(Object.keys(localStorage)).toEqual(['pelgraLastLoginInfo']);
  expect(await getLastLoginInfo()).toEqual({
    profileId: 7,
    fullName: 'Ana Prado',
    loginMethod: 'password',
    email: 'ana@example.com',
  });
  await waitFor(() => expect(app.session.sessionRequest.data).toEqual({}));
  await waitFor(() => expect(store.getState()).toEqual(getEmptyStoreState()));
});

test('a login that ended elsewhere leaves nothing of the member either', async () => {
  const { app, store } = renderApp(new PretendApi().on('GET /v2/app-session', { session: [{}] }));
  await setValue('savedState', { navState: {} });

  await act(() => app.session.refreshSession());
  await waitFor(() => expect(store.getState()).toEqual(getEmptyStoreState()));
  expect(localStorage).toHaveLength(0);
});

test('the service forgets the device, and is asked nothing that the device knows', async () => {
  vi.mocked(getPermission).mockResolvedValueOnce({ status: 'granted' });
  const info = {
    profileId: 7,
    fullName: 'Ana Prado',
    loginMethod: 'password',
    email: 'ana@example.com',
  } as const;
  await saveLastLoginInfo(info);
  const apiClient = new PretendApi().on('GET /v2/app-session', { session: [{}] }).on('POST /v2/logout', {});
  const { app } = renderApp(apiClient);

  await act(() => app.logOut());
  expect(apiClient.received('POST /v2/logout')).toEqual([{ removeDeviceToken: 'push-token' }]);
  expect(apiClient.received('GET /v2/profiles/ana/last-login-method')).toEqual([]);
});

test('what the member did last reaches the service before they leave', async () => {
  const apiClient = new PretendApi().on('GET /v2/app-session', { session: [{}] }).on('POST /v2/logout', {});
  apiClient.on('GET /v2/profiles/ana/last-login-method', {});
  const answerLate = () => new Promise<{}>((resolve) => setTimeout(resolve, 50, {}));
  apiClient.on('POST /first', answerLate).on('POST /second', {});
  const { app } = renderApp(apiClient);
  void change('submission/7/info', () => apiClient.post('/first'));
  void change('submission/7/info', () => apiClient.post('/second')); // waits for the first one

  await act(() => app.logOut());
  const sent = apiClient.requests.map(({ name }) => name).filter((name) => name.startsWith('POST'));
  expect(sent).toEqual(['POST /first', 'POST /second', 'POST /v2/logout']);
});

test('who thinks again while the logout waits stays, and may leave after all', async () => {
  const apiClient = new PretendApi().on('GET /v2/app-session', { session: [{}] }).on('POST /v2/logout', {});
  apiClient.on('GET /v2/profiles/ana/last-login-method', {});
  const { app } = renderApp(apiClient);
  await app.askToLogOut();
  const { onConfirm, onCancel } = vi.mocked(showConfirmDialog).mock.lastCall![0]!;
  void change('submission/7/info', () => new Promise((resolve) => setTimeout(resolve, 50)));

  const leaving = onConfirm!();
  onCancel!();
  await act(async () => leaving);
  expect(apiClient.received('POST /v2/logout')).toEqual([]);
  await act(async () => onConfirm!());
  expect(apiClient.received('POST /v2/logout')).toHaveLength(1);
});

test('a failed logout changes nothing and says so', async () => {
  vi.spyOn(console, 'log').mockImplementationOnce(() => {});
  const { app, store } = renderApp(new PretendApi().on('POST /v2/logout', new Error('no answer')));

  await act(() => app.logOut());
  expect(showAlertDialog).toHaveBeenCalledOnce();
  expect(app.session.sessionRequest.data).toEqual(createSession());
  expect(store.getState().profilesBySlug).toEqual({ ana });
});

describe('while a refusal logs the member out, their login ends elsewhere:', () => {
  const LAST_LOGIN = 'GET /v2/profiles/ana/last-login-method';

  async function beginLogout(late: string) {
    const answer = createDelayedAnswer();
    const apiClient = new PretendApi().on(LAST_LOGIN, {}).on('POST /v2/logout', {}).on(late, answer.answer);
    const { app } = renderApp(apiClient);
    await act(async () => void sessionLogoutRef.current?.());
    const change = (session: object) => {
      apiClient.on('GET /v2/app-session', { session: [session] });
      return act(() => app.session.refreshSession());
    };
    return { answer, apiClient, app, change };
  }

  test('what is left of it spares the next login, which can still be ended', async () => {
    const { answer, apiClient, app, change } = await beginLogout(LAST_LOGIN);
    await change({});
    await change(createSession());
    await act(async () => answer.resolve({}));
    expect(apiClient.received('POST /v2/logout')).toEqual([]);
    expect(app.session.sessionRequest.data).toEqual(createSession());

    await act(() => app.logOut());
    expect(apiClient.received('POST /v2/logout')).toHaveLength(1);
  });

  test('they are not told that they could not be logged out', async () => {
    vi.mocked(showAlertDialog).mockClear();
    const { answer, change } = await beginLogout('POST /v2/logout');
    await change({});
    await act(async () => answer.reject(new ApiError(undefined, undefined, { url: '' })));
    expect(showAlertDialog).not.toHaveBeenCalled();
  });
});

test.each([
  { end: 'ends elsewhere', late: 'GET /v2/app-session', kept: 'Tides' },
  { end: 'is refused', late: 'POST /v2/logout', kept: 'Tides' },
  { end: 'is ended by its member', late: 'POST /v2/logout', kept: null },
])(
  'of what is typed as a login $end, nothing is sent any more, and $kept waits on the phone',
  async ({ end, late, kept }) => {
    const apiClient = new PretendApi().on('GET /v2/app-session', { session: [{}] }).on('POST /v2/logout', {});
    apiClient.on('GET /v2/profiles/ana/last-login-method', {}).on('POST /title', {});
    const title = createAutosave('submission/7');
    title.setSave((text) => {
      keepUnsent('title', text);
      change('submission/7/title', () => apiClient.post('/title', { text })).catch(() => {});
    });
    apiClient.on(late, () => {
      title.change('Tides');
      return { session: [{}] };
    });
    const { app } = renderApp(apiClient);

    await act(async () => {
      if (end === 'ends elsewhere') await app.session.refreshSession();
      else if (end === 'is refused') await sessionLogoutRef.current?.();
      else await app.logOut();
    });
    title.finish();
    expect([getUnsent('title'), apiClient.received('POST /title')]).toEqual([null, []]);
    setUnsentOwner(ana.id);
    expect(getUnsent('title')).toBe(kept);
  },
);

test('a login that the service has forgotten ends, with one logout for many refusals', async () => {
  vi.spyOn(console, 'log').mockImplementationOnce(() => {});
  const refuse = () => {
    void sessionLogoutRef.current?.();
    throw unauthenticated;
  };
  const apiClient = new PretendApi()
    .on('GET /v2/app-session', { session: [{}] })
    .on('GET /v2/profiles/ana/last-login-method', refuse)
    .on('POST /v2/logout', refuse);
  const { app } = renderApp(apiClient);

  await act(async () => {
    await sessionLogoutRef.current?.();
  });
  await waitFor(() => expect(app.session.sessionRequest.data).toEqual({}));
  expect(apiClient.received('POST /v2/logout')).toHaveLength(1);
  expect(sessionLogoutRef.current).toBeNull();
});
