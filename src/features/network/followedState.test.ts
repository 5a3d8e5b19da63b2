import { ana } from '../../../test/members';
import { getFollowedState } from './followedState';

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
