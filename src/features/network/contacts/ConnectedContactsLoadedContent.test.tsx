import { fireEvent, screen } from '@testing-library/react';

import { ApprovedLevel, PendingLevel } from '@/core/vocabulary/enums';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ConnectedContactsLoadedContent } from './ConnectedContactsLoadedContent';

const FOLLOW = 'POST /v2/follow-profiles';

test.each([
  { securityLevel: PendingLevel, reads: 'Complete your profile to follow members', invited: [] },
  { securityLevel: ApprovedLevel, reads: 'Pending', invited: [{ profileIds: [8] }] },
])('at level $securityLevel, "Connect All" gives "$reads"', async ({ securityLevel, reads, invited }) => {
  const apiClient = new PretendApi().on(FOLLOW, {});
  const session = createSession({ securityLevel });
  const bo = { ...ana, id: 8, slug: 'bo', fullName: 'Bo Lind', followed: false };
  renderInApp(<ConnectedContactsLoadedContent connectedProfiles={[bo]} viewerSession={session} />, {
    apiClient,
    router: {},
    session,
  });
  fireEvent.click(screen.getByText('Connect All'));
  await screen.findAllByText(reads);
  expect(apiClient.received(FOLLOW)).toEqual(invited);
});
