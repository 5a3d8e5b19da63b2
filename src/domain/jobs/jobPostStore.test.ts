import type { StoreState } from '@/core/store/storeState';

import type { JobPost } from './jobPost';
import {
  addPostsToCollectionStoreState,
  clearJobPostCollectionsFromStoreState,
  getCollectionPostsFromStoreState,
  getJobPostCollectionId,
} from './jobPostStore';

const createPost = (slug: string, title = '') =>
  ({ id: slug.charCodeAt(0), slug, description: title }) as JobPost;
const saved = (forProfileSlug: string) => getJobPostCollectionId({ type: 'saved', forProfileSlug });

function add(
  state: Partial<StoreState>,
  collectionId: string,
  posts: JobPost[],
  fetchKey: string | null = 'k1',
) {
  const page = { newPosts: posts, total: 9, complete: false, metadata: null, position: 0, fetchKey };
  return { ...state, ...addPostsToCollectionStoreState({ prevState: state, collectionId, ...page }) };
}
const read = (state: Partial<StoreState>, id: string, fetchKey: string | null = 'k1') =>
  getCollectionPostsFromStoreState(state, id, fetchKey).jobPosts?.map(({ slug }) => slug) ?? null;

test('a list takes a page in and answers its own query only', () => {
  const first = add({}, saved('ana'), [createPost('a'), createPost('b')]);
  const second = add(first, saved('ana'), [createPost('b'), createPost('c')]);
  expect(read(second, saved('ana'))).toEqual(['b', 'c', 'a']);
  expect(read(second, saved('ana'), 'k2')).toBeNull();
  expect(read(add(second, saved('ana'), [createPost('d')], 'k2'), saved('ana'), 'k2')).toEqual(['d']);
});

test('a post that did not change keeps its identity, and all lists show its latest copy', () => {
  const first = add({}, saved('ana'), [createPost('a')]);
  const same = add(first, saved('zoe'), [createPost('a')]);
  expect(same.jobPostsBySlug).toBe(first.jobPostsBySlug);

  const changed = add(same, saved('zoe'), [createPost('a', 'New')]);
  const { jobPosts } = getCollectionPostsFromStoreState(changed, saved('ana'), 'k1');
  expect(jobPosts?.[0]?.description).toBe('New');
});

test('lists are forgotten for one profile or for all', () => {
  const state = add(add({}, saved('ana'), [createPost('a')]), saved('zoe'), [createPost('b')]);
  const withoutAna = {
    ...state,
    ...clearJobPostCollectionsFromStoreState(state, { type: 'saved', forProfileSlug: 'ana' }),
  };
  expect([read(withoutAna, saved('ana')), read(withoutAna, saved('zoe'))]).toEqual([null, ['b']]);
  const withoutAll = { ...state, ...clearJobPostCollectionsFromStoreState(state, { type: 'saved' }) };
  expect([read(withoutAll, saved('ana')), read(withoutAll, saved('zoe'))]).toEqual([null, null]);
});
