import { parseWorkCollectionId } from './parseWorkCollectionId';

test.each<[string, string | null, object | null]>([
  ['feed/fashion', 'globalFeed', { feedType: 'popular', categorySlugs: 'fashion' }],
  ['feed/following/', 'globalFeed', { feedType: 'following', categorySlugs: '' }],
  ['feed/latest/fashion,beauty', 'globalFeed', { feedType: 'latest', categorySlugs: 'fashion,beauty' }],
  ['profile/ana', 'profile', { slug: 'ana', type: 'hot' }],
  ['profile/ana/latest/beauty', 'profile', { slug: 'ana', type: 'latest', categorySlug: 'beauty' }],
  ['list/most-popular', 'list', { listId: 'most-popular', path: '/v2/works/best-of', params: null }],
  ['list/ana/loved', 'list', { listId: 'loved', profileSlug: 'ana', path: '/v2/profiles/ana/loved-works' }],
  ['submission/7/team', 'submission', { submissionId: '7', type: 'team' }],
  ['search/{"text":"a/b"}', 'search', { searchParams: '{"text":"a' }],
  ['editorial/vela/spring', 'editorial', { orgSlug: 'vela', pubSlug: null, edSlug: 'spring' }],
  ['editorial/vela/print/spring', 'editorial', { orgSlug: 'vela', pubSlug: 'print', edSlug: 'spring' }],
  ['editorial/vela/a/b/c', 'editorial', { orgSlug: 'vela', pubSlug: null, edSlug: 'a' }],
  ['removed-from-portfolio/ana/17', null, null],
  ['discover/trending-teams', null, null],
])('%s', (collectionId, collectionType, collectionParams) => {
  expect(parseWorkCollectionId(collectionId)).toEqual({ collectionType, collectionParams });
});
