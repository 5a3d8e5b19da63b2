import { screen, waitFor } from '@testing-library/react';

import type { LoggedInSession } from '@/core/session/session';

import { createSession } from '../../../../test/members';
import { vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ConditionalCompleteOrgProfileChecklist } from './ConditionalCompleteOrgProfileChecklist';

const brand = { ...vela, organizationAccountType: 'brand', securityLevel: 10 } as const;
const done = { contact: { instagram: 'vela' }, publicWorkCount: 2 };
const rep: LoggedInSession = {
  ...createSession(),
  detail: { managedReps: [{ id: 1, managedProfile: brand, title: 'Owner' }] },
};
const SUBMIT = 'POST /v2/profiles/vela/submit-for-review';

test.each([
  { name: 'a rep, all done', session: rep, detail: done, submitted: 1 },
  { name: 'a rep, a task left', session: rep, detail: {}, submitted: 0 },
  { name: 'staff, all done', session: createSession({ securityLevel: 40 }), detail: done, submitted: 0 },
])('$name: sent to review $submitted times', async ({ session, detail, submitted }) => {
  const apiClient = new PretendApi()
    .on('GET /v2/organizations/vela/org-info', { orgInfo: [] })
    .on('GET /v2/app-session', { session: [] })
    .on(SUBMIT, {});
  const onRefresh = vi.fn();
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  renderInApp(
    <ConditionalCompleteOrgProfileChecklist
      onRefresh={onRefresh}
      orgDetail={detail}
      orgProfile={brand}
      viewerSession={session}
    />,
    { apiClient, session },
  );
  expect(await screen.findByText('Finish Your Business Profile')).toBeTruthy();
  await waitFor(() => expect(onRefresh).toHaveBeenCalledTimes(submitted));
  expect(apiClient.received(SUBMIT)).toHaveLength(submitted);
  log.mockRestore();
});

test.each([{ isOwner: true }, { isOwner: false }])(
  'a brand that was declined can be deleted by who owns it: $isOwner',
  async ({ isOwner }) => {
    const declined = { ...brand, securityLevel: 15 };
    const session: LoggedInSession = {
      ...createSession(),
      detail: { managedReps: [{ id: 1, managedProfile: declined, title: 'Editor', isOwner }] },
    };
    renderInApp(
      <ConditionalCompleteOrgProfileChecklist
        orgDetail={done}
        orgProfile={declined}
        viewerSession={session}
      />,
      { apiClient: new PretendApi().on('GET /v2/organizations/vela/org-info', { orgInfo: [] }), session },
    );
    expect(await screen.findByText('Resubmit for Review')).toBeTruthy();
    expect(screen.queryByText('Delete Business Profile') !== null).toBe(isOwner);
  },
);
