import { getFeaturedTagAndCleanedTags, joinAdminTags, layOverTags } from './adminTags';

test.each([
  { tags: ['cover', 'featured-exclude'], gives: ['featured-exclude', ['cover']] },
  { tags: 'cover , featured-include,new', gives: ['featured-include', ['cover', 'new']] },
  { tags: [], gives: ['none', []] },
])('$tags hold $gives', ({ tags, gives }) => {
  expect(getFeaturedTagAndCleanedTags(tags)).toEqual(gives);
});

test.each([
  { tags: ' Summer  Look ,, b', featured: 'none', gives: ['summer-look', 'b'] },
  { tags: ['Left As Is'], featured: 'featured-include', gives: ['Left As Is', 'featured-include'] },
  { tags: 'featured-include', featured: 'featured-include', gives: ['featured-include'] },
  { tags: null, featured: 'none', gives: [] },
])('$tags with $featured are saved as $gives', ({ tags, featured, gives }) => {
  expect(joinAdminTags(tags, featured)).toEqual(gives);
});

test('tags that a colleague has added or taken away meanwhile are left as they are', () => {
  expect(layOverTags(['cover', 'press'], ['cover', 'old'], 'Cover, old, Summer Look')).toEqual([
    'cover',
    'press',
    'summer-look',
  ]);
});
