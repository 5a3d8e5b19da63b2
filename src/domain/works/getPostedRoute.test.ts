import { ana, createSession } from '../../../test/members';
import { moss } from '../../../test/orgs';
import { getPostedRoute } from './getPostedRoute';

const vela = { ...ana, id: 20, slug: 'vela', profileType: 'organization' as const };
const rosa = { ...ana, id: 21, slug: 'start-rosa' };
const managing = (profile: typeof ana, level = 30) => ({
  ...createSession({ securityLevel: level }),
  detail: { managedReps: [{ managedProfile: profile }] } as never,
});

test.each([
  {
    who: 'an approved member',
    session: createSession(),
    profile: ana,
    route: 'my-profile-screen',
    modal: 'shareNew',
  },
  {
    who: 'a new member',
    session: createSession({ securityLevel: 20 }),
    profile: ana,
    route: 'my-profile-screen',
    modal: 'reviewInfo',
  },
  { who: 'a magazine', session: managing(vela), profile: vela, route: 'my-org-screen', modal: 'shareNew' },
  { who: 'a new magazine', session: managing(vela, 20), profile: vela, route: 'my-org-screen', modal: null },
  {
    who: 'an agency, whose page would begin with its talents,',
    session: managing(moss),
    profile: moss,
    route: 'my-org-screen',
    modal: 'shareNew',
    section: 'featuredWork',
  },
  {
    who: 'somebody whom the member represents',
    session: managing(rosa),
    profile: rosa,
    route: 'profile',
    modal: 'shareNew',
  },
  {
    who: 'somebody else, by staff',
    session: createSession({ securityLevel: 80 }),
    profile: rosa,
    route: 'profile',
    modal: undefined,
  },
  {
    who: 'somebody else, by staff who invited the team',
    session: createSession({ securityLevel: 80 }),
    profile: rosa,
    isAfterInvite: true,
    route: 'profile',
    modal: 'shareNew',
  },
])(
  'the photos of $who are shown on $route',
  ({ session, profile, route, modal, section = null, isAfterInvite }) => {
    const { routeName, params } = getPostedRoute(session, profile, { isAfterInvite });
    expect([routeName, params]).toEqual([route, expect.objectContaining({ slug: profile.slug, section })]);
    expect(params?.modal).toBe(modal);
  },
);
