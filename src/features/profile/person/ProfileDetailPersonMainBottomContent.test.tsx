import { screen } from '@testing-library/react';

import type { ManagedRep } from '@/domain/profile/profile';

import { ana, createSession } from '../../../../test/members';
import { renderInApp } from '../../../../test/renderInApp';
import { ProfileDetailPersonMainBottomContent } from './ProfileDetailPersonMainBottomContent';

const rep = (id: number, fullName: string, displayPublicly: boolean, title = ''): ManagedRep => ({
  id,
  title,
  displayPublicly,
  managedProfile: { ...ana, id, slug: `org${id}`, fullName, profileType: 'organization' },
});
const [vela, moss] = [rep(1, 'Vela', true, 'Editor'), rep(2, 'Moss', false)];

test.each([
  { name: 'a stranger', isOwner: false, reps: [vela, moss], shows: 'CompanyVelaEditor' },
  { name: 'a stranger', isOwner: false, reps: [moss], shows: '' },
  { name: 'the owner', isOwner: true, reps: [moss], shows: 'CompanyMossPrivate' },
  {
    name: 'the owner',
    isOwner: true,
    reps: [vela, moss],
    shows: 'CompaniesMossTeam memberPrivateVelaEditor',
  },
  { name: 'staff', isOwner: false, securityLevel: 35, reps: [moss], shows: 'CompanyMossPrivate' },
])('$name sees "$shows"', async ({ isOwner, securityLevel = 30, reps, shows }) => {
  const session = createSession({ id: 9, securityLevel });
  renderInApp(
    <div data-testid="content">
      <ProfileDetailPersonMainBottomContent
        containerWidth={400}
        detail={{ managedReps: reps }}
        followed={null}
        isOwner={isOwner}
        onSelectGenre={() => {}}
        profile={ana}
        selectedGenre={null}
        session={session}
        showSidebar={false}
      />
    </div>,
    { session },
  );
  expect((await screen.findByTestId('content')).textContent).toBe(shows);
});
