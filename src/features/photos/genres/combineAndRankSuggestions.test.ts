import { getApprovedGenreOptions } from '@/core/vocabulary/genres';

import { createWork } from '../../../../test/works';
import { combineAndRankSuggestions } from './combineAndRankSuggestions';

type Sources = Parameters<typeof combineAndRankSuggestions>[0];

function rank(sources: Partial<Sources> = {}) {
  return combineAndRankSuggestions({
    isForPrimary: true,
    forProfileSlug: 'ana',
    approvedGenres: getApprovedGenreOptions(),
    topCategories: null,
    aggContentCategories: { primary: [], secondary: [] },
    works: [],
    classifications: null,
    submissionCats: null,
    followedSlugs: [],
    excludeSlugs: [],
    ...sources,
  });
}

test('with nothing known, all genres stand in their fixed order', () => {
  const suggestions = rank({ excludeSlugs: ['beauty'] });
  expect(suggestions.map(({ slug }) => slug)).toEqual(
    getApprovedGenreOptions().flatMap(({ value }) => (value === 'beauty' ? [] : value)),
  );
  expect(suggestions.every(({ score }) => score === 0)).toBe(true);
});

const busy = [{ slug: 'men', label: 'Men', postsPerMonth: 40, followerCount: null, followed: null }];
const works = [createWork({ primaryCategory: 'ai', tags: ['ai', 'noir'] })];

test.each<{ name: string; sources: Partial<Sources>; best: [string, number] }>([
  {
    name: 'the genre where the member came from',
    sources: { contextualContentCategorySlug: 'street' },
    best: ['street', 20],
  },
  {
    name: 'a busy genre that the member follows',
    sources: { topCategories: busy, followedSlugs: ['men'] },
    best: ['men', 2],
  },
  { name: 'AI for those who make it', sources: { works }, best: ['ai', 1000] },
  {
    name: 'a child in the picture',
    sources: { classifications: [{ slug: 'family', probability: 0.06 }] },
    best: ['family', 26],
  },
  {
    name: 'what the rest of the upload is',
    sources: {
      aggContentCategories: {
        primary: [
          { slug: 'food', count: 2 },
          { slug: 'travel', count: 4 },
        ],
        secondary: [{ slug: 'food', count: 1 }],
      },
    },
    best: ['travel', 100],
  },
  {
    name: 'a keyword that only the classifier knows',
    sources: { isForPrimary: false, classifications: [{ slug: 'golden-hour', probability: 0.1 }] },
    best: ['golden-hour', 100],
  },
  {
    name: 'a keyword of earlier works',
    sources: { isForPrimary: false, works, excludeSlugs: ['ai'] },
    best: ['noir', 5],
  },
])('$name comes first', ({ sources, best }) => {
  const [first] = rank(sources);
  expect([first!.slug, first!.score]).toEqual(best);
});

test('a primary genre is never a free keyword', () => {
  const classifications = [{ slug: 'golden-hour', probability: 0.9 }];
  expect(rank({ works, classifications })).toHaveLength(getApprovedGenreOptions().length);
});
