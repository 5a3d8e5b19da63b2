import { NavigationRouteContext } from '@react-navigation/native';

import type { LoggedInSession } from '@/core/session/session';

import { ana, createSession } from '../../../test/members';
import { renderInApp } from '../../../test/renderInApp';
import { useUnfinishedOnboardingCheck } from './useUnfinishedOnboardingCheck';

const steps = vi.hoisted(() => ({ logOut: vi.fn(), replace: vi.fn() }));
vi.mock('./logout', () => ({ useSessionLogout: () => steps.logOut }));

beforeEach(() => vi.clearAllMocks());

function MainScreen({ enabled }: { readonly enabled: boolean }) {
  useUnfinishedOnboardingCheck({ enabled });
  return null;
}

/** Shows a screen and then gives it new parameters. */
function showScreen(session: LoggedInSession, enabled = true) {
  const screen = (target?: string) => (
    <NavigationRouteContext value={{ key: 'feed-1', name: 'feed', params: { target } }}>
      <MainScreen enabled={enabled} />
    </NavigationRouteContext>
  );
  const router = { replace: steps.replace };
  renderInApp(screen(), { session, router }).rerender(screen('/jobs'));
}

const editor = { ...ana, id: 80, profileType: 'organization' } as const;
const converted: LoggedInSession = {
  ...createSession({ contactName: 'Ana Prado' }),
  detail: { managedReps: [{ id: 1, title: 'Editor', managedProfile: editor }] },
};

test('a member without a city is logged out, once for each screen', () => {
  showScreen(createSession({ cityName: null }));
  expect(steps.logOut).toHaveBeenCalledOnce();
});

test('the profile of a former organisation is set up first', () => {
  showScreen(converted);
  expect(steps.replace.mock.calls).toEqual([[{ routeName: 'converted-org-setup' }]]);
});

test('a complete profile, and a screen that turned the check off, are left alone', () => {
  showScreen(createSession());
  showScreen(createSession({ cityName: null }), false);
  expect(steps.logOut).not.toHaveBeenCalled();
  expect(steps.replace).not.toHaveBeenCalled();
});
