import { createInvite, createRecipient } from '../../../../test/invites';
import { buildInvitesByProfileId, isWorkJustPosted } from './teamInviteRules';

test('each person counts as invited by the last link that went to them alone', () => {
  const to = (id: number, token: string, ...dates: readonly number[]) =>
    createInvite({
      token,
      recipients: [createRecipient({ profile: { id } })],
      shares: dates.map((dateCreated) => ({ dateCreated, shareType: 'copyLink' })),
    });
  const team = { ...to(3, 'team', 50), recipients: [3, 4].map((id) => createRecipient({ profile: { id } })) };
  const invites = [to(1, 'old', 10, 20), to(1, 'new', 30), to(1, 'same day', 30), to(2, 'never sent'), team];

  const tokens = [...buildInvitesByProfileId(invites)].map(([id, { token }]) => [id, token]);
  expect(tokens).toEqual([[1, 'new']]);
});

test.each([
  { minutes: [59], isJustPosted: true },
  { minutes: [61], isJustPosted: false },
  { minutes: [61, 5], isJustPosted: true },
])('works of $minutes minutes ago: $isJustPosted', ({ minutes, isJustPosted }) => {
  const works = minutes.map((age) => ({ dateCreated: Date.now() - age * 60_000 }));
  expect(isWorkJustPosted(works)).toBe(isJustPosted);
});
