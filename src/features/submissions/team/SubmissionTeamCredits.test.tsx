import { fireEvent, screen } from '@testing-library/react';

import { aggregateCredits } from '@/domain/works/workCredits';
import type { InviteShare } from '@/features/network/invite';

import { wait } from '../../../../test/drag';
import { createInvite } from '../../../../test/invites';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createSubmission } from '../../../../test/submissions';
import { createCredit, createWork } from '../../../../test/works';
import { SubmissionTeamCredits } from './SubmissionTeamCredits';

const SHARE = 'POST /v2/content-share';
const HOUR = 3_600_000;

const credit = (id: number, fullName: string, securityLevel: number) =>
  createCredit({ id, creditedProfile: { id, slug: fullName, fullName, securityLevel } });
const ben = credit(20, 'Ben Ito', 0);
const cleo = credit(21, 'Cleo Marsh', 0);
const dana = credit(22, 'Dana Reyes', 30);

function showCredits({
  credits = [ben, dana],
  shares = [] as InviteShare[] | null,
  apiClient = new PretendApi(),
}) {
  const refreshInvite = vi.fn();
  renderInApp(
    <SubmissionTeamCredits
      aggCredits={aggregateCredits([createWork({ credits })])}
      refreshInvite={refreshInvite}
      submission={createSubmission()}
      teamInvite={shares && createInvite({ shares })}
    />,
    { apiClient },
  );
  return refreshInvite;
}

test.each([
  {
    says: 'just one',
    credits: [ben, dana],
    share: ['copyLink', 5],
    line: /^Link copied 5h ago .* with Ben$/,
  },
  { says: 'two', credits: [ben, cleo], share: ['copyLink', 72], line: /^Link copied 3d ago .* your team$/ },
  { says: 'by e-mail', credits: [ben], share: ['userEmail', 1], line: /^Shared 1h ago$/ },
] as const)('a team that was asked: $says', async ({ credits, share: [shareType, hours], line }) => {
  showCredits({ credits: [...credits], shares: [{ shareType, dateCreated: Date.now() - hours * HOUR }] });
  expect(await screen.findByText(line)).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Send Reminder' })).toBeTruthy();
});

test('a team that all joined needs no link, and nobody may be credited at all', async () => {
  showCredits({ credits: [dana] });
  expect(await screen.findByText('Dana Reyes')).toBeTruthy();
  expect(screen.queryByText('Verify Credits')).toBeNull();

  showCredits({ credits: [] });
  expect(await screen.findByText('None')).toBeTruthy();
});

test('a team whose link could not be loaded is named, and the link is asked for again', async () => {
  const refreshInvite = showCredits({ shares: null });
  expect(await screen.findByText(/Ben Ito/)).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  expect(refreshInvite).toHaveBeenCalledOnce();
});

test('a copied link counts once the service has heard of it', async () => {
  vi.useFakeTimers();
  vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  const recorded = createDelayedAnswer();
  const apiClient = new PretendApi().on(SHARE, recorded.answer);
  const refreshInvite = showCredits({ apiClient });
  fireEvent.click(screen.getByRole('button', { name: 'Verify Credits' }));
  await wait(300);

  expect(screen.getByText('Send Ben this link to verify their credit')).toBeTruthy();
  fireEvent.click(screen.getAllByRole('button', { name: 'Copy Link' })[0]!);
  await wait(0);
  expect(apiClient.received(SHARE)).toMatchObject([{ slug: 'token', shareType: 'copyLink' }]);
  expect(refreshInvite).not.toHaveBeenCalled();

  recorded.resolve({});
  await wait(0);
  expect(refreshInvite).toHaveBeenCalledOnce();
});
