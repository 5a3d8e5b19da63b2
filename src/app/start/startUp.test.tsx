import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { AppContainer } from '@/app/AppContainer';
import { MainNavigationContainer } from '@/app/MainNavigationContainer';
import type { Session } from '@/core/session/session';
import { useSessionContext } from '@/core/session/SessionProvider';
import { getSavedAppState, saveAppState } from '@/core/storage/savedAppState';
import { navigationRef } from '@/navigation/router';
import { useRoute } from '@/navigation/useRouteParams';
import * as links from '@/platform/links';
import { removeItem } from '@/platform/storage';

import { createSession } from '../../../test/members';
import { createNetworkError } from '../../../test/renderForVisitor';

vi.mock('@/app/screens/getScreen', () => ({ getScreen: () => ProbeScreen }));

function ProbeScreen() {
  return <Text accessibilityRole="header">{useRoute().name}</Text>;
}

let clearSession: () => void;
function SessionHandle() {
  const context = useSessionContext();
  useEffect(() => {
    clearSession = context.clearSession;
  });
  return null;
}

const savedState = {
  navState: { index: 1, routes: [{ name: 'tab-nav-stack' }, { name: 'profile', params: { slug: 'ana' } }] },
};

async function openApp(session: Session = createSession()) {
  render(
    <AppContainer initialSessionRequest={{ loading: false, data: session, error: null }}>
      <SessionHandle />
      <MainNavigationContainer autoUpdateStatusRef={{ current: 'checked' }} onLoadingComplete={() => {}} />
    </AppContainer>,
  );
  await screen.findAllByRole('heading');
}
const getFrontName = () => navigationRef.current?.getCurrentRoute()?.name;

beforeEach(() => {
  const session = { status: 'success', payload: [{ recordType: 'session', records: [createSession()] }] };
  vi.stubGlobal('fetch', async () => Response.json(session));
  vi.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(() => removeItem('savedState'));

test('the member comes back to the screen that they left, but not after a logout', async () => {
  await saveAppState(savedState as never);
  await openApp();
  expect(getFrontName()).toBe('profile');
  expect(window.location.pathname).toBe('/ana');

  act(() => clearSession());
  expect(navigationRef.current).toBeNull();
  await screen.findAllByRole('heading');
  expect(getFrontName()).toBe('feed-screen');
});

test.each([
  { session: {}, left: ['tab-nav-stack', 'contact'], finds: ['home'] }, // the login has ended since
  { session: {}, left: ['home', 'contact'], finds: ['home', 'contact'] },
  { session: createSession(), left: ['contact'], finds: ['tab-nav-stack', 'contact'] },
])('whoever left $left finds $finds, and a way on', async ({ session, left, finds }) => {
  await saveAppState({ navState: { routes: left.map((name) => ({ name })) } });
  await openApp(session);
  expect(navigationRef.current?.getRootState()?.routes.map(({ name }) => name)).toEqual(finds);
});

test('a link decides over the screen that was left', async () => {
  await saveAppState(savedState as never);
  window.history.replaceState(null, '', '/contact?subject=Hi');
  await openApp();
  expect(navigationRef.current?.getCurrentRoute()).toMatchObject({
    name: 'contact',
    params: { subject: 'Hi' },
  });

  // What lies beneath has time, unless the member goes there.
  expect(screen.queryByText('feed-screen')).toBeNull();
  await act(async () => navigationRef.current?.goBack());
  expect(screen.queryByText('feed-screen')).not.toBeNull();
});

test.each([
  { path: '/contact', age: -1, finds: 'contact' },
  { path: '/contact', age: 1, finds: 'profile' }, // it was opened before, and the member went on
  { path: '/reset-password?token=t', age: 1, left: 'reset-password', finds: 'reset-password' }, // the token isn't stored
])('$path, $age hours older than the screens that were left, leads to $finds', async (row) => {
  const left = row.left ? { routes: [{ name: 'home' }, { name: row.left }] } : savedState.navState;
  await saveAppState({ navState: left });
  const pressedAt = Date.now() - row.age * 3_600_000;
  vi.spyOn(links, 'getLaunchLink').mockResolvedValue({ address: `pelgra://${row.path}`, pressedAt });
  await openApp(row.left ? {} : undefined);
  expect(getFrontName()).toBe(row.finds);
  if (row.left) expect(navigationRef.current?.getCurrentRoute()?.params).toEqual({ token: 't' });
});

test('a link that comes while the app starts opens as soon as it can', async () => {
  render(
    <AppContainer>
      <MainNavigationContainer autoUpdateStatusRef={{ current: 'checked' }} onLoadingComplete={() => {}} />
    </AppContainer>,
  );
  window.dispatchEvent(new CustomEvent('pelgra:address', { detail: 'pelgra:///contact' }));
  await waitFor(() => expect(getFrontName()).toBe('contact'));
});

test('the app opens even when the phone cannot say which link started it', async () => {
  vi.spyOn(links, 'getLaunchLink').mockRejectedValue(new Error('no answer'));
  await openApp();
  expect(getFrontName()).toBe('feed-screen');
});

test('the last of several moves is kept, two seconds later', async () => {
  await openApp();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await act(async () => navigationRef.current?.navigate('contact'));
  await act(() => vi.advanceTimersByTimeAsync(1900));
  await act(async () => navigationRef.current?.navigate('invite'));
  await act(() => vi.advanceTimersByTimeAsync(1900));
  expect(await getSavedAppState()).toBeNull();
  await act(() => vi.advanceTimersByTimeAsync(100));
  expect((await getSavedAppState())?.navState.routes.at(-1)?.name).toBe('invite');
  vi.useRealTimers();
});

test('an app that cannot start says so and offers to start again', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await saveAppState(savedState as never);
  render(
    <AppContainer initialSessionRequest={{ loading: false, data: null, error: new Error('no session') }} />,
  );
  expect(screen.getByRole('alert').textContent).toContain('no session');

  await act(async () => fireEvent.click(screen.getByText('Restart App')));
  expect(await getSavedAppState()).toBeNull();
});

test('an app that was opened without a network still has what was open when it starts again', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await saveAppState(savedState as never);
  const error = createNetworkError();
  render(<AppContainer initialSessionRequest={{ loading: false, data: null, error }} />);

  await act(async () => fireEvent.click(screen.getByText('Restart App')));
  expect(await getSavedAppState()).not.toBeNull();
});
