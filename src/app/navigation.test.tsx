/*
 * Runs the app's real navigators and routes with one probe screen in place of all others, and
 * checks where moves lead. openApp renders the app for a given session, open and go make a move
 * and let it settle, and getStack and getFront read the result from navigationRef. The probe
 * screens leave their routers in a shared set, from which getRouter takes the focused one. Call
 * openApp before the other helpers, since they need a mounted navigator.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Pressable, Text } from 'react-native';

import { isLoggedIn, type Session } from '@/core/session/session';
import type { SessionRequest } from '@/core/session/sessionKeeper';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { useHideNav } from '@/navigation/navDimensions';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import type { RouteRecord } from '@/navigation/routeNames';
import { NavigationListener, navigationRef, type Router, useRouter } from '@/navigation/router';
import { useRoute, useRouteParams } from '@/navigation/useRouteParams';

import { setAppVisible } from '../../test/appVisibility';
import { createSession } from '../../test/members';
import { AppContainer } from './AppContainer';
import { MainNavigationContainer } from './MainNavigationContainer';

// The routes and navigators are the app's own; every screen is this one.
const routers = new Set<Router>();
let brokenRoute = '';

/**
 * Prints the route's name and parameters as a heading, which the tests wait for. The draft lives
 * in component state, so it tells whether an instance lived on: a new mount begins with "no draft"
 * again.
 */
function ProbeScreen() {
  const { name, params } = useRoute();
  const [draft, setDraft] = useState('no draft');
  // The set outlives the screens and the single tests, which is why getRouter has to ask each
  // router whether it is focused.
  routers.add(useRouter());
  const { sheets } = useRouteParams();
  const session = useSessionOrNull();
  // The invite screen also throws for a viewer who isn't logged in, so a test can notice when it
  // is drawn after the login has ended.
  if (name === brokenRoute || (name === 'invite' && !isLoggedIn(session))) throw new Error('broken');
  return (
    <>
      <Text accessibilityRole="header">{`${name} ${JSON.stringify(params ?? {})}`}</Text>
      <Pressable onPress={() => setDraft('my draft')}>
        <Text>{draft}</Text>
      </Pressable>
      {Array.from({ length: Number(sheets ?? 0) }, (_, index) => (
        <Sheet key={index} />
      ))}
    </>
  );
}
/**
 * Does nothing but ask for the tab bar to be hidden; the sheets parameter says how many of these
 * are mounted.
 */
function Sheet() {
  useHideNav();
  return null;
}
// Vitest lifts this call above the imports, so the route modules already get the probe. The
// factory refers to ProbeScreen only inside getScreen, not while it runs itself.
vi.mock('@/app/screens/getScreen', () => ({ getScreen: () => ProbeScreen }));

async function openApp(session: SessionRequest['data'] = createSession()) {
  // Stubbed before the first render, so that requests made while the app mounts fail as they would
  // offline. The session comes from initialSessionRequest and needs no request.
  vi.stubGlobal('fetch', () => Promise.reject(new Error('no network')));
  vi.spyOn(console, 'log').mockImplementation(() => {});
  render(
    <AppContainer initialSessionRequest={{ loading: false, data: session, error: null }}>
      <MainNavigationContainer autoUpdateStatusRef={{ current: 'checked' }} onLoadingComplete={() => {}} />
    </AppContainer>,
  );
  // The start state is taken asynchronously, with a spinner until then; a heading means that a
  // probe screen is there.
  await screen.findAllByRole('heading');
}

/** The router of the screen in front. */
const getRouter = () => [...routers].findLast((router) => router.isFocused())!;

/** The screens from the first to the one in front, with their parameters. */
function getStack(): string[] {
  // The tab tree is shortened to "tabs", so expectations don't depend on the parameters of that
  // route.
  return navigationRef
    .current!.getRootState()!
    .routes.map(({ name, params }) =>
      name === 'tab-nav-stack' ? 'tabs' : `${name} ${JSON.stringify(params ?? {})}`,
    );
}
/**
 * getCurrentRoute goes down to the innermost focused route, so with the tabs in front this gives
 * the open tab's screen, not "tab-nav-stack".
 */
const getFront = () => {
  const { name, params = {} } = navigationRef.current!.getCurrentRoute()!;
  return [name, params];
};
/**
 * The async act lets state updates and effects of the move finish before the next expectation
 * reads them.
 */
const go = (move: () => void) => act(async () => move());
const open = (routeName: RouteRecord['routeName'], params?: RouteRecord['params']) =>
  go(() => getRouter().navigate({ routeName, params }));

test('each member has a screen of their own, and opening one again goes back to it', async () => {
  await openApp();
  await open('profile', { slug: 'ana' });
  await open('profile', { slug: 'ben' });
  expect(getStack()).toEqual(['tabs', 'profile {"slug":"ana"}', 'profile {"slug":"ben"}']);

  // Going back to ana drops ben from the stack and gives the older screen the new parameters,
  // hence "pop".
  await open('profile', { slug: 'ana', tab: 'about' });
  expect(getStack()).toEqual(['tabs', 'profile {"slug":"ana","tab":"about"}']);
  expect(getRouter().getLastNavigationType()).toBe('pop');
});

test('a tab opens from anywhere, and there is one tab tree', async () => {
  await openApp();
  await open('job-post-detail', { slug: 'x' });
  await open('jobs', { tab: 'applied' });
  expect([getFront(), getStack()]).toEqual([['jobs', { tab: 'applied' }], ['tabs']]);
  expect(getRouter().getLastNavigationType()).toBe('push'); // the job board is new to the member

  await open('profile', { slug: 'ana' });
  // The route "my-org" is shown by a screen within the tabs, so the replaced profile leaves
  // nothing above them.
  await go(() => getRouter().replace({ routeName: 'my-org', params: { slug: 'vela' } }));
  expect([getFront(), getStack()]).toEqual([['my-org-screen', { slug: 'vela' }], ['tabs']]);

  await open('contact');
  await open('root');
  expect(getStack()).toEqual(['tabs']);
});

test('going back leads through the tabs that the member came through', async () => {
  await openApp();
  await open('discover');
  await open('menu');
  await open('terms');
  // The way here was feed-screen, discover, menu, terms. Each step back adds the screen it
  // reaches, and the loop ends at feed-screen, where isBackInApp turns false.
  const fronts = [];
  while (getRouter().isBackInApp()) {
    await go(() => getRouter().back());
    fronts.push(getFront()[0]);
    expect(getRouter().getLastNavigationType()).toBe('pop');
  }
  expect(fronts).toEqual(['menu', 'discover', 'feed-screen']);
});

test('the back button leaves the app from the first tab', async () => {
  await openApp();
  await open('discover');
  await open('feed');
  const press = () => go(() => fireEvent.keyDown(window, { key: 'Escape' }));
  await press();
  expect(getFront()[0]).toBe('discover');
  // With nothing left to go back to, goBack resets the tabs to the first one; only when that one
  // is already open does it leave the press to the system.
  await press();
  expect(getFront()[0]).toBe('feed-screen');
  expect(getRouter().getLastNavigationType()).toBe('pop');
  expect(getRouter().isBackInApp()).toBe(false);
});

test('a second press on a tab asks its screen for something new', async () => {
  await openApp();
  // Set beforehand to show that the second press adds refreshedAt beside the parameters already
  // there.
  await go(() => getRouter().setParams({ type: 'latest' }));
  await go(() => fireEvent.click(screen.getByRole('tab', { name: 'Inspo' })));
  expect(getFront()).toEqual(['feed-screen', { type: 'latest', refreshedAt: expect.any(Number) }]);

  await go(() => fireEvent.click(screen.getByRole('tab', { name: 'Jobs' })));
  expect(getFront()).toEqual(['jobs', {}]);
  // A screen can keep the press for itself: while this listener prevents the default, no
  // refreshKey is written. Once it is removed, the next press writes one.
  const end = getRouter().addListener('tabPress', (event) => event.preventDefault());
  await go(() => fireEvent.click(screen.getByRole('tab', { name: 'Jobs' })));
  expect(getFront()).toEqual(['jobs', {}]);
  end();
  await go(() => fireEvent.click(screen.getByRole('tab', { name: 'Jobs' })));
  expect(getFront()).toEqual(['jobs', { refreshKey: expect.any(Number) }]);
});

test('while a sheet is open, it has the room of the tab bar', async () => {
  await openApp();
  for (const routeName of ['feed-screen', 'discover'] as const) {
    await open(routeName, { sheets: 2 });
    expect(screen.queryByRole('tablist')).toBeNull();
    // Closing one of two sheets must not bring the bar back; it returns only when the last one is
    // gone.
    await go(() => getRouter().setParams({ sheets: 1 }));
    expect(screen.queryByRole('tablist')).toBeNull();
    await go(() => getRouter().setParams({ sheets: 0 }));
    expect(screen.queryByRole('tablist')).not.toBeNull();
  }
});

test('parameters change in place, and null clears one', async () => {
  await openApp();
  await open('profile', { slug: 'ana', tab: 'about', modal: 'bio' });
  // The cleared parameter stays in the route as null, and slug, which isn't named here, keeps its
  // value.
  await go(() => getRouter().replaceParams({ modal: null, tab: 'works' }));
  expect(getStack()).toEqual(['tabs', 'profile {"slug":"ana","tab":"works","modal":null}']);
});

test('a replaced screen is not gone back to, also when another one covers it', async () => {
  await openApp();
  await open('submit', { slug: 'ana' });
  // Kept, because getRouter would give the router of the contact screen once that lies on top. The
  // replacement below has to hit the covered screen and leave contact in front.
  const submitRouter = getRouter();
  await open('contact');
  await go(() => submitRouter.replace({ routeName: 'submission-received', params: { slug: 'ana' } }));
  expect(getStack()).toEqual(['tabs', 'submission-received {"slug":"ana"}', 'contact {}']);

  // Here the screen in front is the one replaced: contact goes, and the screen below it stays.
  await go(() => navigateToPath('/jobs/x', { replace: true }));
  expect(getStack()).toEqual(['tabs', 'submission-received {"slug":"ana"}', 'job-post-detail {"slug":"x"}']);
});

test('a value stays with one instance of a screen', async () => {
  await openApp();
  await open('works');
  const first = getRouter();
  first.setHistoryStateValue('key', 5);
  await open('contact');
  expect(getRouter().getHistoryStateValue('key')).toBeUndefined();
  await go(() => getRouter().back());
  expect(getRouter().getHistoryStateValue('key')).toBe(5);

  // Going back removes the first instance, so the same route opened again must not find its 5.
  await go(() => getRouter().back());
  await open('works');
  expect(getRouter().getHistoryStateValue('key')).toBeUndefined();
});

/**
 * Covered screens can stay mounted, so the last match is taken as the one in front.
 */
const getDraft = () => screen.getAllByText(/draft/).at(-1)?.textContent;
const writeDraft = () => go(() => fireEvent.click(screen.getAllByText('no draft').at(-1)!));

// Each row holds a route, the parameters of one subject and those of another. Some differ in a
// single value, such as destSlug or body, which has to be enough to tell them apart.
test.each<[routeName: RouteRecord['routeName'], params: object, others: object]>([
  ['edit-category', { orgSlug: 'vela', categoryId: 1 }, { orgSlug: 'vela', categoryId: 2 }],
  ['edit-work', { workSlug: 'w1' }, { workSlug: 'w2' }],
  ['job-contract-detail', { jobPostSlug: 'a' }, { jobPostSlug: 'b' }],
  ['merge-profiles', { sourceSlug: 'ana', destSlug: 'ben' }, { sourceSlug: 'ana', destSlug: 'bo' }],
  ['conversation', { otherSlug: 'ben' }, { otherSlug: 'bo' }],
  ['contact', { subject: 'Help', body: 'About A' }, { subject: 'Help', body: 'About B' }],
])('what the member wrote on %s for %o does not turn up for %o', async (routeName, params, others) => {
  await openApp(createSession({ securityLevel: 50 }));
  await open(routeName, { ...params });
  await writeDraft();
  // The subject is the same and only the tab is new, so the instance and its draft have to stay.
  await open(routeName, { ...params, tab: 'dates' });
  expect(getDraft()).toBe('my draft');

  const end = getRouter().addListener('beforeRemove', (event) => event.preventDefault()); // unsaved, it says
  // The prevented removal stops the whole move: the old screen keeps its draft and its parameters,
  // "dates" included.
  await open(routeName, { ...others });
  expect([getDraft(), getFront()]).toEqual(['my draft', [routeName, { ...params, tab: 'dates' }]]);
  end();
  await open(routeName, { ...others });
  expect([getDraft(), getFront()]).toEqual(['no draft', [routeName, others]]);
  // The tabs and one screen: the second subject took the place of the first and wasn't laid over
  // it.
  expect(getStack()).toHaveLength(2);
});

test('a screen may say by itself whose it is, and turns to another subject as a new one', async () => {
  await openApp(createSession({ securityLevel: 50 }));
  await open('merge-profiles');
  await writeDraft();
  // The draft outlives the first naming of a pair and the swap of its two sides. It goes when bo
  // takes the place of ana, since that is another pair.
  for (const [params, draft] of [
    [{ sourceSlug: 'ana', destSlug: 'ben' }, 'my draft'],
    [{ sourceSlug: 'ben', destSlug: 'ana' }, 'my draft'],
    [{ sourceSlug: 'ben', destSlug: 'bo' }, 'no draft'],
  ] as const) {
    await go(() => getRouter().replaceParams(params));
    expect(getDraft()).toBe(draft);
  }
});

test('a call that leads to another is there on the way back', async () => {
  await openApp();
  await open('category-detail', { orgSlug: 'vela', catSlug: 'spring' });
  // Unlike the routes with drafts above, the second call is laid over the first, so the way back
  // finds spring.
  await open('category-detail', { orgSlug: 'vela', catSlug: 'summer' });
  await go(() => getRouter().back());
  expect(getFront()[1]).toEqual({ orgSlug: 'vela', catSlug: 'spring' });
});

test('a screen fails alone: it is reported once, and the member tries again or goes back', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {}); // React tells of the error as well
  await openApp();
  brokenRoute = 'profile';
  await open('profile', { slug: 'ana' });
  expect(screen.getByRole('alert').textContent).toContain('broken');
  // The report shows up as a console warning, so one call means one report, even if React renders
  // the failing screen more than once.
  expect(warn).toHaveBeenCalledTimes(1);

  brokenRoute = '';
  await go(() => fireEvent.click(screen.getByText('Retry')));
  expect(screen.getByText('profile {"slug":"ana"}')).toBeTruthy();

  brokenRoute = 'contact';
  await open('contact');
  // The profile underneath may have a back button too; the last one belongs to the failed screen
  // in front.
  await go(() => fireEvent.click(screen.getAllByLabelText('Back').at(-1)!));
  expect(getFront()[0]).toBe('profile');
});

test('a route that the screens in use do not have changes nothing', async () => {
  await openApp();
  // "home" is a visitor's route, and the navigator of a member has no such screen.
  await open('home');
  expect(getFront()[0]).toBe('feed-screen');
});

test('a listener hears of moves, not of new parameters', async () => {
  await openApp();
  const onNav = vi.fn();
  render(<NavigationListener onNav={onNav} />);
  // This changes the navigation state too, so the listener has to tell new parameters from a move.
  await go(() => getRouter().setParams({ type: 'latest' }));
  expect(onNav).not.toHaveBeenCalled();
  await open('contact');
  expect(onNav).toHaveBeenCalledTimes(1);
});

/** The service says who it is by now. */
async function returnAs(session: Session) {
  const answer = { status: 'success', payload: [{ recordType: 'session', records: [session] }] };
  // Takes the place of the failing fetch from openApp and gives the same session to whatever is
  // requested.
  vi.stubGlobal('fetch', async () => Response.json(answer));
  // Hidden first, so that becoming visible counts as a return, upon which the app asks for its
  // session again.
  setAppVisible(false);
  await go(() => setAppVisible(true));
}

test('what a visitor had open is still there after the login, and leads back to the tabs', async () => {
  await openApp({});
  await open('terms');
  await writeDraft();
  await returnAs(createSession());
  // The tabs are put below the open screen, whose instance stays mounted; the draft in its
  // component state proves it.
  await waitFor(() => expect(getStack()).toEqual(['tabs', 'terms {}']));
  expect(getDraft()).toBe('my draft');
  await go(() => getRouter().back());
  expect(getFront()[0]).toBe('feed-screen');
});

test('a visitor has no tabs, and the address of a page inside leads home first', async () => {
  // Has to be set before the app opens, because the start takes its link from the page's address.
  window.history.replaceState(null, '', '/jobs/x');
  await openApp({});
  // The job itself isn't opened for a visitor, and the address bar then follows the screen that is
  // in front.
  expect(getStack()).toEqual(['start {}', 'home {}']);
  expect(window.location.pathname).toBe('/home');
});

test('a member whose login ended elsewhere leaves no screen that still asks for them', async () => {
  await openApp();
  await open('invite');
  // Forgets earlier warnings. The invite screen throws without a login, so a warning from here on
  // would mean that it was drawn once more after the session had ended.
  const warn = vi.spyOn(console, 'warn').mockClear();
  await returnAs({});
  await waitFor(() => expect(getFront()[0]).toBe('home'));
  expect(warn).not.toHaveBeenCalled();
});
