import { range } from '@/core/lists';
import type { Work } from '@/domain/works/work';

import { createWork } from '../../../../test/works';
import { combineAndRankContentCategorySuggestions } from './combineAndRankContentCategorySuggestions';

const SOMEBODY = 99;

function rank(works: Partial<Work>[], submissionSlugs: string[] = []) {
  const suggestions = combineAndRankContentCategorySuggestions({
    forProfileSlug: 'ana',
    newWorks: works.map((work, id) => createWork({ id, ...work })),
    submissionCats: submissionSlugs.map((slug) => ({ slug })),
  });
  return Object.fromEntries(suggestions.map(({ slug, score }) => [slug, Math.round(score * 100) / 100]));
}

test('AI comes first for those who make it, however little', () => {
  const fashion = range(10).map(() => ({ primaryCategory: 'fashion', uploaderProfileId: SOMEBODY }));
  const scores = rank([...fashion, { primaryCategory: 'ai', uploaderProfileId: SOMEBODY }]);
  expect(Object.entries(scores)).toEqual([
    ['ai', 100],
    ['fashion', 10],
  ]);
});

test('own uploads weigh twice, sensitive genres a little less', () => {
  const boudoir = range(3).map(() => ({ primaryCategory: 'boudoir' }));
  expect(rank([...boudoir, { primaryCategory: 'portrait', uploaderProfileId: SOMEBODY }])).toEqual({
    boudoir: 8,
    portrait: 1.67,
  });
});

test('tags count once, and only approved genres are proposed', () => {
  const tags = ['fashion', 'global-feed', 'beauty', 'moody-light', 'constructor'];
  expect(rank([{ primaryCategory: 'fashion', tags }])).toEqual({ fashion: 10, beauty: 5 });
});

test('without works the genres of submissions remain, in their order', () => {
  expect(Object.entries(rank([], ['men', 'golden-hour', 'fashion']))).toEqual([
    ['men', 2],
    ['fashion', 2],
  ]);
});
