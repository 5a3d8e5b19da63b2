import type { Profile } from '@/domain/profile/profile';

import { ana, createSession } from '../../../test/members';
import { moss, vela } from '../../../test/orgs';
import { getSubmitterProfile } from './getSubmitterProfile';

const represent = (managedProfile: Profile) => ({ id: managedProfile.id, managedProfile });

test.each([
  { manages: [], slug: null, sees: 'ana' },
  { manages: [moss], slug: null, sees: 'moss' },
  { manages: [vela], slug: null, sees: 'ana' }, // a magazine submits nothing
  { manages: [moss], slug: 'ana', sees: 'ana' },
  { manages: [vela], slug: 'vela', sees: 'vela' },
  { manages: [moss], slug: 'stranger', sees: 'moss' },
])('who manages $manages.length and asks for $slug sees $sees', ({ manages, slug, sees }) => {
  const managedReps = manages.map((org) => represent({ ...org, securityLevel: 30 }));
  const session = { ...createSession(), detail: { managedReps } } as unknown as ReturnType<
    typeof createSession
  >;
  expect(getSubmitterProfile({ ...session, profile: ana }, slug).slug).toBe(sees);
});
