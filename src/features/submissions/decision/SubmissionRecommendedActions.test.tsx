import { screen } from '@testing-library/react';

import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import type { SubmissionStatus } from '@/domain/submissions/submission';

import { createInvite } from '../../../../test/invites';
import { moss } from '../../../../test/orgs';
import { renderInApp } from '../../../../test/renderInApp';
import { createSubmission } from '../../../../test/submissions';
import { createCredit, createWork } from '../../../../test/works';
import { SubmissionContext } from '../SubmissionContext';
import { SubmissionRecommendedActions } from './SubmissionRecommendedActions';

const manages = (org: Profile) => ({ managedReps: [{ id: 1, managedProfile: org, title: '' }] });
const VERIFY = 'Verify Credits';
const ADD = 'Add Photos';

test.each<{
  says: string;
  status?: SubmissionStatus;
  team?: 'joined' | 'open';
  isShared?: boolean;
  detail?: ProfileDetail | null;
  shows: readonly string[];
}>([
  { says: 'a team to ask', team: 'open', shows: ['Improve Your Chances', VERIFY] },
  { says: 'a team that was asked', team: 'open', isShared: true, shows: ['Improve Your Chances', ADD] },
  { says: 'an accepted story', status: 'accepted', shows: ['Recommended Action', ADD] },
  { says: 'a member with photos', detail: { publicWorkCount: 3 }, shows: [] },
  { says: 'a profile that is still on its way', detail: null, shows: [] },
  { says: 'somebody of an agency', detail: manages(moss), shows: [] },
  {
    says: 'somebody whose agency is not there yet',
    detail: manages({ ...moss, securityLevel: 5 }),
    shows: [ADD],
  },
])('$says: $shows', async ({ status = 'submitted', team = 'joined', isShared, detail = {}, shows }) => {
  const securityLevel = team === 'open' ? 0 : 30;
  const work = createWork({ credits: [createCredit({ creditedProfile: { id: 20, securityLevel } })] });
  renderInApp(
    <SubmissionContext
      forProfile={{ ...moss, detail: detail ?? undefined }}
      refreshInvite={vi.fn()}
      submission={createSubmission({
        status,
        workEntries: [{ id: 1, order: 0, work, exclusivityTaken: false, deletedDate: null }],
      })}
      teamInvite={createInvite({ shares: isShared ? [{ dateCreated: 1, shareType: 'copyLink' }] : [] })}
    >
      <SubmissionRecommendedActions />
    </SubmissionContext>,
  );
  await Promise.all(shows.map((text) => screen.findByText(text)));
  expect([VERIFY, ADD].filter((name) => screen.queryByText(name))).toEqual(
    shows.filter((text) => text === VERIFY || text === ADD),
  );
});
