import type { Session } from '@/core/session/session';

import { ana, createSession } from '../../../../test/members';
import { getShownSlug } from './getShownSlug';

const org = (slug: string, securityLevel: number) => ({
  id: securityLevel,
  title: '',
  managedProfile: {
    ...ana,
    id: securityLevel,
    slug,
    fullName: slug,
    securityLevel,
    profileType: 'organization' as const,
  },
});
const rep: Session = { ...createSession(), detail: { managedReps: [org('moss', 10), org('vela', 30)] } };
const novice: Session = { ...createSession(), detail: { managedReps: [org('moss', 0)] } };

test.each([
  { name: 'profile', slug: 'ben', session: rep, shown: 'ben' },
  { name: 'profile', slug: '', session: rep, shown: null },
  { name: 'my-profile-screen', slug: 'ben', session: rep, shown: 'ana' },
  { name: 'my-profile-screen', slug: 'ben', session: {}, shown: null },
  { name: 'my-org-screen', slug: undefined, session: rep, shown: 'vela' },
  { name: 'my-org-screen', slug: 'moss', session: rep, shown: 'moss' },
  { name: 'my-org-screen', slug: 'ben', session: rep, shown: 'ana' },
  { name: 'my-org-screen', slug: 'moss-weekly', knownId: 10, session: rep, shown: 'moss' },
  { name: 'my-org-screen', slug: undefined, session: novice, shown: 'ana' },
  { name: 'my-org-screen', slug: 'vela', session: {}, shown: 'vela' },
])('$name of $slug shows $shown', ({ session, shown, ...route }) => {
  expect(getShownSlug(route, session)).toBe(shown);
});
