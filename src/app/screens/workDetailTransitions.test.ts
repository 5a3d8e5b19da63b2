import { getWorkDetailSharedElements, workDetailSharedElements } from './workDetailTransitions';

test('a work brings five parts along', () => {
  expect(getWorkDetailSharedElements('abc', 'x-').map(({ id }) => id)).toEqual([
    'x-abc',
    'x-abc-buttons',
    'x-abc-credits',
    'x-abc-love',
    'x-abc-mute',
  ]);
});

type DetailRoute = keyof typeof workDetailSharedElements;
type Case = [
  route: DetailRoute,
  params: object,
  other: string,
  otherParams: object,
  showing: boolean,
  first?: string,
];

const work = { slug: 'abc', collection: 'profile/ana/hot' };
const feedWork = { slug: 'abc', collection: 'feed/latest/fashion' };

test.each<Case>([
  ['profile-work-detail', work, 'profile', { slug: 'ben' }, true, 'abc'],
  ['profile-work-detail', work, 'profile', { slug: 'ana' }, false, 'abc'],
  ['profile-work-detail', work, 'profile', { slug: 'ben' }, false],
  ['profile-work-detail', { ...work, credits: true }, 'profile', { slug: 'ana' }, true],
  [
    'profile-work-detail',
    work,
    'profile-item-work-detail',
    { slug: 'x', collection: 'c' },
    false,
    'profile-item-c-x',
  ],
  ['profile-item-work-detail', work, 'profile', {}, false, 'profile-item-profile/ana/hot-abc'],
  ['profile-item-work-detail', { slug: 'abc' }, 'profile', {}, true],
  ['list-work-detail', work, 'inbox', {}, false, 'abc'],
  ['list-work-detail', { slug: 'abc' }, 'inbox', {}, true],
  ['feed-work-detail', feedWork, 'feed-screen', { type: 'latest', category: 'fashion' }, false, 'abc'],
  ['feed-work-detail', feedWork, 'feed-screen', {}, false],
  ['feed-work-detail', feedWork, 'feed-screen', {}, true, 'abc'],
  ['feed-work-detail', feedWork, 'my-org-screen', {}, false, 'abc'],
  ['feed-work-detail', feedWork, 'conversation', {}, true],
  ['standalone-work-detail', work, 'profile', { slug: 'ana' }, true],
])('%s %o beside %s %o, showing %s: %s', (name, params, other, otherParams, showing, first) => {
  const getElements = workDetailSharedElements[name] as (...args: unknown[]) => readonly { id: string }[];
  expect(getElements({ name, params }, { name: other, params: otherParams }, showing)[0]?.id).toBe(first);
});
