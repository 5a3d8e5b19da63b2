import type { Submission } from '@/domain/submissions/submission';

import { createInvite, createRecipient } from '../../../test/invites';
import { createCredit, createWork } from '../../../test/works';
import {
  everyoneOnTeamSentInviteRecently,
  getInviteContentShareInfo,
  getInviteLastShare,
  getInviteRecipientWorks,
  getInviteShareWorks,
  isInviteClaimed,
  isTeamInviteStale,
} from './inviteRules';

const HOUR = 3_600_000;
const shared = (hoursAgo: number, shareType = 'copyLink') => ({
  dateCreated: Date.now() - hoursAgo * HOUR,
  shareType,
});

test.each([
  { says: 'nobody', recipients: [], isClaimed: false },
  { says: 'somebody who never came', recipients: [createRecipient()], isClaimed: false },
  { says: 'one who came', recipients: [createRecipient({ dateClaimed: 9 })], isClaimed: true },
  {
    says: 'one who came and left again',
    recipients: [createRecipient({ profile: { securityLevel: 5 } })],
    isClaimed: true,
  },
  {
    says: 'one of two',
    recipients: [createRecipient({ dateClaimed: 9 }), createRecipient()],
    isClaimed: false,
  },
])('an invite to $says', ({ recipients, isClaimed }) => {
  expect(isInviteClaimed({ recipients })).toBe(isClaimed);
});

test('a link that nobody got for two days is stale', () => {
  expect([[], [shared(49)], [shared(49), shared(47)]].map((shares) => isTeamInviteStale({ shares }))).toEqual(
    [false, true, false],
  );
  const twin = { ...shared(1, 'first') };
  expect(getInviteLastShare({ shares: [shared(5), twin, { ...twin, shareType: 'second' }] })).toBe(twin);
});

test('a team is asked again once somebody on it was not asked lately', () => {
  const unclaimedCredits = ['ben', 'constructor'].map((slug) => ({ creditedProfile: { slug } }));
  const team = { teamInvite: null, unclaimedCredits, allInvitesBySlug: { ben: { shares: [shared(1)] } } };
  expect(everyoneOnTeamSentInviteRecently(team)).toBe(false);
  expect(everyoneOnTeamSentInviteRecently({ ...team, teamInvite: { shares: [shared(2)] } })).toBe(true);
  expect(everyoneOnTeamSentInviteRecently({ ...team, unclaimedCredits: [] })).toBe(true);
});

test('the works of an invite are those that all of its people made', () => {
  const credits = [20, 21].map((id) => createCredit({ creditedProfile: { id } }));
  const together = createWork({ id: 1, credits });
  const alone = createWork({ id: 2, credits: credits.slice(0, 1) });
  const recipients = [20, 21].map((id) => createRecipient({ profile: { id } }));
  expect(getInviteRecipientWorks({ recipients }, [alone, together])).toEqual([together]);
  expect(getInviteRecipientWorks({ recipients: [] }, [alone])).toEqual([]);
});

test('the picture of a link shows portraits where there are any, and nothing sensitive', () => {
  const [wide, tall] = [createWork({ id: 1, width: 9, height: 5 }), createWork({ id: 2 })];
  const hidden = createWork({ id: 3, hasSensitiveContent: true });
  const submission = { statusDate: 5 } as Submission;
  const submissionWorks = [wide, tall].map((work, order) => ({ work, order, deletedDate: null }));
  expect(getInviteShareWorks(createInvite({ submission, submissionWorks }), [hidden])).toEqual([tall]);
  expect(getInviteShareWorks(createInvite(), [wide, hidden])).toEqual([wide]);
});

test('an invite is shared under its own title or a friendly one', () => {
  expect(getInviteContentShareInfo('abc')).toMatchObject({
    contentSlug: 'abc',
    contentUrl: expect.stringMatching(/\/start\?invite=abc$/) as string,
    contentTitle: 'Join me on Pelgra!',
    isPrivateContent: true,
  });
});
