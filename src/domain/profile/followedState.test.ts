import { change, settled, takeMoment } from '@/core/requests/changes';
import { getEmptyStoreState } from '@/core/store/storeState';

import { ana } from '../../../test/members';
import { addFreshFollows, getFollowedState } from './followedState';

const organization = { profileType: 'organization' } as const;

test.each([
  { who: 'a stranger', profile: {}, followed: null, state: [false, false] },
  { who: 'somebody invited', profile: {}, followed: true, state: [true, false] },
  { who: 'somebody who waits', profile: { followedBack: true }, followed: false, state: [false, true] },
  { who: 'a collaborator', profile: { collabed: true }, followed: false, state: [true, true] },
  {
    who: 'one without an owner',
    profile: { collabed: true, securityLevel: 0 },
    followed: null,
    state: [true, false],
  },
  {
    who: 'a magazine that published them',
    profile: { ...organization, collabed: true },
    followed: false,
    state: [false, false],
  },
])('$who', ({ profile, followed, state }) => {
  const shown = getFollowedState({ followedSet: { 7: followed }, profile: { ...ana, ...profile } });
  expect([shown.followed, shown.followedBack]).toEqual(state);
});

test('what the service says of a follow wins over an older choice, but not over a newer one', async () => {
  const chosen = {
    ...getEmptyStoreState(),
    profilesFollowedSet: { 7: true },
    profilesFollowedSentSet: { 7: true },
  };
  const ended = { ...ana, followed: false }; // as by a block
  const askedBefore = takeMoment();
  await change('follow/7', async () => {});
  await settled('follow/7');
  expect(addFreshFollows(chosen, [ended], askedBefore)).toEqual({});
  expect(addFreshFollows(chosen, [ended], takeMoment()).profilesFollowedSet).toEqual({ 7: false });
  const unsent = { ...chosen, profilesFollowedSentSet: null };
  expect(addFreshFollows(unsent, [ended], takeMoment())).toEqual({});
});
