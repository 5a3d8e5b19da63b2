import type { Profile } from '@/domain/profile/profile';

import { ana } from '../../../../test/members';
import { createCredit, createWork } from '../../../../test/works';
import { suggestProfiles } from './suggestProfiles';

const member = (id: number, profile: Partial<Profile> = {}) => ({ ...ana, id, slug: `p${id}`, ...profile });
const work = (id: number, ...profiles: Profile[]) =>
  createWork({ id, credits: profiles.map((creditedProfile) => createCredit({ creditedProfile })) });

const VIEWER = 1;
const SHOWN = 2;

function suggest(sources: Partial<Parameters<typeof suggestProfiles>[0]>) {
  const none = { hotWorks: [], nearbyMembers: [], forYouWorks: [] };
  const list = suggestProfiles({ ...none, ...sources, excludedIds: [VIEWER, SHOWN], seed: 1 });
  return list.map(({ profile, works }) => `${profile.id}:${works.map(({ id }) => id).join()}`);
}

test('the team comes first, one for each work; who needs no suggestion is passed over', () => {
  const hotWorks = [
    work(1, member(VIEWER), member(SHOWN), member(3, { followed: true }), member(4), member(5)),
    work(2, member(6, { securityLevel: 0 }), member(7, { collabed: true })),
    work(5, member(11, { blockStatus: 'blockedByViewer' })),
    work(3, member(4), member(8)), // 4 is taken, and only the first of a work counts
    work(1, member(9)), // the same work again
    work(4, member(10)),
  ];
  expect(suggest({ hotWorks })).toEqual(['4:1', '10:4']);
});

test('a member who lives near and is popular is suggested once, with the works of the search', () => {
  const nearby = { profile: member(3), works: [work(7), work(8)] };
  const suggested = suggest({
    hotWorks: [work(1, member(4))],
    nearbyMembers: [nearby, { profile: member(5), works: [] }],
    forYouWorks: [work(2, member(3)), work(3, member(6))],
  });
  expect(suggested[0]).toBe('4:1');
  expect(suggested.slice(1).sort()).toEqual(['3:7,8', '6:3']);
});
