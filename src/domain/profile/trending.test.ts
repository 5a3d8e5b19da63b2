import type { Work } from '@/domain/works/work';

import { ana } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { createCredit, createWork } from '../../../test/works';
import type { Profile } from './profile';
import { fetchTrending, getWorksWithTeams, rankTrending } from './trending';

const member = (id: number, profile: Partial<Profile> = {}) => ({ ...ana, id, slug: `p${id}`, ...profile });
const work = (id: number, loveCount: number, ...profiles: Profile[]): Work =>
  createWork({
    id,
    loveCount,
    credits: profiles.map((creditedProfile) => createCredit({ creditedProfile })),
  });

const getShown = (entries: ReturnType<typeof rankTrending>['profilesWithWorks']) =>
  entries.map(({ profile, works }) => `${profile.slug}:${works[0]!.slug}`);

test('the place in the list counts most, then the level, then love', () => {
  const [early, loved, elite, org] = [
    member(1),
    member(2),
    member(3, { profileLevel: 'elite' }),
    member(4, { profileType: 'organization' }),
  ];
  const { profilesWithWorks, pubsWithWorks } = rankTrending([
    work(1, 0, early),
    work(2, 9, loved, org),
    work(3, 0, elite),
    work(4, 2, early),
  ]);
  // 4 + 2/9 x 0.5; 2 + 2; 3 + 0.5. The organisation's only work is taken by then.
  expect(getShown(profilesWithWorks)).toEqual(['p1:w4', 'p3:w3', 'p2:w2']);
  expect(pubsWithWorks).toEqual([]);
});

test('nobody who is new or staff is trending, and without any love the list’s order holds', () => {
  const shown = rankTrending([
    work(1, 0, member(1, { securityLevel: 20 }), member(2, { securityLevel: 40 })),
    work(2, 0, member(3)),
    work(3, 0, member(4, { profileLevel: 'elite' })),
  ]);
  expect(getShown(shown.profilesWithWorks)).toEqual(['p3:w2', 'p4:w3']);
});

test.each([
  { multi: 3, limit: 5, total: 5 },
  { multi: 6, limit: 5, total: 6 },
])('$multi works of several genres are filled up to $limit', async ({ multi, limit, total }) => {
  const list = (count: number, from: number) => Array.from({ length: count }, (_, i) => work(from + i, 0));
  const api = new PretendApi()
    .on('GET /v2/works/multi-feed', { work: list(multi, 1) })
    .on('GET /v2/works/feed', { work: list(5, 100) });
  const { works } = await fetchTrending(api, { limit, excludeSensitiveContent: true });
  expect(works).toHaveLength(total);
  expect(works[multi]?.id).toBe(total > multi ? 100 : undefined);
});

test('a team shows once, however its credits are ordered', () => {
  const [a, b, c] = [member(1), member(2), member(3)];
  const works = [work(1, 0, a, b), work(2, 0, b, a), work(3, 0, a), work(4, 0, a, c)];
  expect(getWorksWithTeams(works).map(({ id }) => id)).toEqual([1, 4]);
});
