import type { JobPost } from '@/domain/jobs/jobPost';
import type { Profile } from '@/domain/profile/profile';

import { createSession } from '../../../test/members';
import { postJobMoves as moves, type Situation } from './postJobMoves';
import type { EditPostAnswer } from './steps/stepProps';

const by = (profile: Partial<Profile> = {}, post: Partial<JobPost> = {}): Situation => {
  const account = createSession(profile);
  return { account, post: { status: 'draft', posterProfile: account.profile, ...post } as JobPost };
};
const scouting = by({}, { jobType: 'scouting' });
const live = by({}, { status: 'open' });
const edit = (saveForLater = false) => ({ saveForLater }) as EditPostAnswer;

test.each([
  [moves.jobType.onSelectJobType(by(), 'editorial'), 'howMany'],
  [moves.jobType.onSelectJobType(by(), 'scouting'), 'talentScoutingInfo'],
  [
    moves.jobType.onSelectJobType(by({ defaultSpecialtyName: 'Talent Agency' }), 'scouting'),
    'experienceLevel',
  ],
  [moves.jobType.onSelectJobType(by({ defaultSpecialtyName: undefined }), 'scouting'), 'experienceLevel'],
  [moves.payment.onSelectPayment(by(), true), 'paymentDisclaimer'],
  [moves.payment.onSelectPayment(by(), false), 'timeline'],
  [moves.payment.onSelectPayment(scouting, true), 'agencyFees'],
  [moves.sensitive.onUpdate(by({}, { specialtyName: 'Model' }), true), 'sensitiveDisclaimer'],
  [moves.sensitive.onUpdate(by({}, { specialtyName: 'Model' }), false), 'gender'],
  [moves.sensitiveDisclaimer.onContinue(by({}, { specialtyName: 'Retoucher' })), 'genres'],
  [moves.description.onUpdate(by(), edit()), 'noDeadPosts'],
  [moves.description.onUpdate(by({ securityLevel: 10 }), edit()), 'addWork'],
  [moves.description.onUpdate(by({ securityLevel: 10 }), edit(true)), 'savedDrafts'],
  [moves.editPost.onUpdate(live, edit()), 'updatedPost'],
  [moves.editPost.onUpdate(by(), edit()), 'review'],
  [moves.editForReview.onUpdate(live, edit()), 'review'],
  [moves.editForReview.onUpdate(by({ securityLevel: 10 }), edit()), 'addWork'],
  [moves.circulation.onContinue(by({ securityLevel: 20 })), 'share'],
  [moves.circulation.onContinue(by()), 'notifyConnections'],
] as const)('case %#: %j leads to "%s"', ({ to }, next) => expect(to).toBe(next));

test('an agency without fees has none to describe', () => {
  expect(moves.agencyFees.onContinue(scouting, false).save?.updates).toEqual({ feeDescription: null });
});
