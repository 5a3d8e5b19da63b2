import type { Profile } from '@/domain/profile/profile';

import { ana } from '../../../test/members';
import { type DeleteStep, getNextDeleteStep, type ProfileLoss } from './deleteRules';

function createLoss(info: Partial<ProfileLoss['info']> = {}): ProfileLoss {
  const counts = { recentUnreviewedSubmissionsCount: 0, recentUnpublishedSubmissionsCount: 0 };
  return { info: { profile: ana, recentClaimedProfiles: [], ...counts, ...info } } as ProfileLoss;
}
const claims = { recentClaimedProfiles: [ana as Profile] };
const submissions = { recentUnreviewedSubmissionsCount: 2 };

test.each<{ step: DeleteStep; own?: object; org?: object; next: DeleteStep }>([
  { step: 'close-publication', next: 'reason' },
  { step: 'reason', next: 'final-warning' },
  { step: 'reason', own: { ...submissions, ...claims }, next: 'submissions-confirm' },
  { step: 'reason', org: { recentUnpublishedSubmissionsCount: 1 }, next: 'submissions-confirm' },
  { step: 'reason', own: claims, next: 'recent-claimed-profiles' },
  { step: 'reason', org: claims, next: 'final-warning' }, // a business takes no second accounts in
  { step: 'submissions-confirm', own: { ...submissions, ...claims }, next: 'recent-claimed-profiles' },
  { step: 'submissions-confirm', own: submissions, next: 'final-warning' },
  { step: 'recent-claimed-profiles', own: { ...submissions, ...claims }, next: 'final-warning' },
])('after $step comes $next', ({ step, own, org, next }) => {
  const wizard = { ...createLoss(own), orgsInfo: [createLoss(org)], deleteType: 'orgOwnerDelete' } as const;
  expect(getNextDeleteStep(step, wizard)).toBe(next);
});
