import { screen, waitFor } from '@testing-library/react';

import type { ManagedRep, Profile } from '@/domain/profile/profile';
import { Text } from '@/ui/theme/Text';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { BusinessWelcomeContent } from './BusinessWelcomeContent';

const SUBMIT = 'POST /v2/profiles/vela/submit-for-review';
const vela: Profile = {
  ...ana,
  id: 8,
  slug: 'vela',
  fullName: 'Vela',
  profileType: 'organization',
  organizationAccountType: 'brand',
  securityLevel: 10,
};
const finished = {
  city: { displayName: 'Lisbon', country: 'PT' },
  contact: { website: 'https://vela.example' },
  publicWorkCount: 1,
};

test.each([
  { org: vela, detail: finished, sent: 1, reads: /are reviewed/ },
  { org: vela, detail: finished, refused: true, sent: 1, reads: /complete the checklist/ },
  { org: vela, detail: { ...finished, publicWorkCount: 0 }, sent: 0, reads: /complete the checklist/ },
  { org: { ...vela, securityLevel: 20 }, detail: finished, sent: 0, reads: /are reviewed/ },
  { org: { ...vela, securityLevel: 30 }, detail: finished, sent: 0, reads: /amazing new connections/ },
])(
  'a new organisation at level $org.securityLevel reads $reads',
  async ({ org, detail, refused, sent, reads }) => {
    const session = {
      ...createSession(),
      detail: { managedReps: [{ managedProfile: org }] as ManagedRep[] },
    };
    const apiClient = new PretendApi()
      .on('GET /v2/profiles/vela/account', { session: [{ profile: org, detail, account: {} }] })
      .on('GET /v2/organizations/vela/org-info', {})
      .on('GET /v2/app-session', { session: [session] });
    if (!refused) apiClient.on(SUBMIT, {});

    renderInApp(
      <BusinessWelcomeContent buttons={<Text>Continue</Text>} org={org} viewerSession={session} />,
      {
        apiClient,
        session,
      },
    );
    expect(screen.queryByText('Continue')).toBeNull(); // nobody leaves before the organisation is handed in
    expect(await screen.findByText(reads)).toBeTruthy();
    expect(screen.getByText('Continue')).toBeTruthy();
    await waitFor(() => expect(apiClient.received(SUBMIT)).toHaveLength(sent));
  },
);
