import type { Session } from '@/core/session/session';

import { createSession } from '../../../test/members';
import { renderInApp } from '../../../test/renderInApp';
import { StartLinkScreen } from './StartLinkScreen';

const replace = vi.fn();
const navigateToPath = vi.fn();
vi.mock('@/features/sign-up/screens', () => ({ signUpScreens: { StartScreen: () => () => null } }));
vi.mock('@/navigation/paths/navigateToPath', () => ({
  navigateToPath: (path: string) => navigateToPath(path) as unknown,
}));

interface Case {
  readonly who: string;
  readonly session?: Session;
  readonly params?: object;
  /** The paths that the screens in use know. */
  readonly known?: readonly string[];
  readonly opens: readonly string[];
  readonly starts?: boolean;
}

test.each<Case>([
  { who: 'a visitor', session: {}, params: { target: '/jobs' }, opens: [], starts: true },
  { who: 'a member', params: { target: 'jobs?tab=all' }, known: ['/jobs?tab=all'], opens: ['/jobs?tab=all'] },
  { who: 'a member without a target', known: ['/'], opens: ['/'] },
  {
    who: 'a member with a target gone astray',
    params: { target: '/a/b/c' },
    known: ['/'],
    opens: ['/a/b/c', '/'],
  },
  {
    who: 'a member without a finished profile',
    params: { target: '/jobs' },
    opens: ['/jobs', '/'],
    starts: true,
  },
  { who: 'a member with an invite', params: { invite: 'token' }, opens: [] },
])('$who is led to $opens', ({ session = createSession(), params = {}, known = [], opens, starts }) => {
  vi.clearAllMocks();
  navigateToPath.mockImplementation((path: string) => known.includes(path));
  renderInApp(<StartLinkScreen />, { session, route: { name: 'start-link', params }, router: { replace } });
  expect(navigateToPath.mock.calls.flat()).toEqual(opens);
  expect(replace.mock.calls).toEqual(starts ? [[{ routeName: 'start', params }]] : []);
});
