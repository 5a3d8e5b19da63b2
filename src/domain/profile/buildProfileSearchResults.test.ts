import { ana } from '../../../test/members';
import { buildProfileSearchResults, rankResults } from './buildProfileSearchResults';
import { jaroWinklerDistance } from './jaroWinklerDistance';
import type { Profile } from './profile';

let lastId = 100;
const createProfile = (fullName: string, changes: Partial<Profile> = {}): Profile => {
  lastId += 1;
  return { ...ana, id: lastId, slug: `profile-${lastId}`, fullName, ...changes };
};

const zoe = createProfile('Zoë Müller', { instagramUrl: 'https://www.instagram.com/zoe.shoots' });
const mara = createProfile('Mara Zoeller', { slug: 'mara' });
const blocked = createProfile('Zoe Blanc', { blockStatus: 'blockedByOther' });
const getNames = (results: readonly { profile: Profile }[]) => results.map(({ profile }) => profile.fullName);

test.each([
  { typedText: 'zoe', finds: ['Zoë Müller', 'Mara Zoeller'] }, // a name's beginning counts more than a word's
  { typedText: 'Müll', finds: ['Zoë Müller'] },
  { typedText: '@zoe.sh', finds: ['Zoë Müller'] },
  { typedText: 'https://www.instagram.com/zoe.shoots', finds: ['Zoë Müller'] },
  { typedText: 'gra', finds: [] }, // stands in every Instagram address
  { typedText: 'co', finds: [] }, // and so does this
  { typedText: 'mara', finds: ['Mara Zoeller'] },
  { typedText: '@mara', finds: ['Mara Zoeller'] }, // her username
  { typedText: '(', finds: [] },
  { typedText: '', finds: [] }, // what the service finds counts only for a text
])('"$typedText" finds $finds', ({ typedText, finds }) => {
  const searchProfiles = [mara, zoe, blocked];
  expect(getNames(buildProfileSearchResults({ typedText, searchProfiles, excludeBlocked: true }))).toEqual(
    finds,
  );
});

test('without a text, the people known already are ranked, each once', () => {
  const results = buildProfileSearchResults({
    typedText: '',
    searchProfiles: [],
    collabs: [{ profile: mara, count: 3 }],
    otherProfiles: [zoe, mara, ana],
    excludeProfileIds: [ana.id],
  });
  expect(getNames(results)).toEqual(['Zoë Müller', 'Mara Zoeller']);
});

test.each([
  { typedText: 'bastian quellmalz', first: 'Bastian Quellmálz' },
  { typedText: '@bastian', first: 'Bastian Quellmálz' },
  { typedText: 'bastian', first: 'Bastian Quellmálz' },
  { typedText: 'Bastian', first: 'Bastian Quellmalzer' }, // a name that has only begun
])('"$typedText" is $first, whoever works more with the member', ({ typedText, first }) => {
  const named = createProfile('Bastian Quellmálz', { instagramUrl: 'https://www.instagram.com/bastian' });
  const colleague = createProfile('Bastian Quellmalzer', { instagramUrl: 'bastianquellmalzer' });
  const collabs = [{ profile: colleague, count: 90 }];
  const results = buildProfileSearchResults({ typedText, searchProfiles: [named], collabs });
  expect(getNames(results)[0]).toBe(first);
});

test('the whole slug wins, and shared works count', () => {
  const score = (text: string, collabCount?: number) =>
    rankResults(text, [{ profile: mara, collabCount }])[0]!.score;
  expect(score('mara') - score('Mara')).toBe(1000);
  expect(score('mara', 3) - score('mara')).toBe(6);
  expect(score('Mara') - score('ara')).toBe(15);
});

test('a mistyped name finds people the member worked with, unless they are left out', () => {
  const search = { typedText: 'Mara Zoelelr', searchProfiles: [], collabs: [{ profile: mara, count: 1 }] };
  expect(buildProfileSearchResults(search)).toEqual([{ profile: mara, score: 30 }]);
  expect(buildProfileSearchResults({ ...search, excludeProfileIds: [mara.id] })).toEqual([]);
});

test.each([
  ['MARTHA', 'MARHTA', 0.9611],
  ['DIXON', 'DICKSONX', 0.8133],
  ['gmail.com', 'gmial.com', 0.9704],
  ['same', 'same', 1],
  ['', '', 1],
  ['', 'a', 0],
  ['a', 'A', 0],
])('%s and %s are alike by %f', (a, b, similarity) => {
  expect(jaroWinklerDistance(a, b)).toBeCloseTo(similarity, 4);
});
