import { getOwn, putEntries } from '@/core/store/keyedRecord';
import {
  addPageToList,
  getListWithItems,
  invalidateLists,
  type ListedRecords,
  type ListPage,
} from '@/core/store/storedLists';
import type { StoreState } from '@/core/store/storeState';

import type { JobPost, JobPostListMetadata } from './jobPost';
import { getJobPostThing } from './jobPostApi';
import { parseJobPostListMetadata } from './jobPostListMetadata';

export const jobPostRecords: ListedRecords<JobPost> = {
  kind: 'post for slug',
  slugOf: ({ slug }) => slug,
  thingsOf: ({ slug }) => [getJobPostThing(slug)],
  read: ({ jobPostsBySlug }, slug) => getOwn(jobPostsBySlug, slug),
  write: addJobPosts,
  mergeMetadata,
};

export interface JobPostCollectionNames {
  readonly type: 'all' | 'posted' | 'saved' | 'admin';
  readonly forProfileSlug?: string | null;
}

export function getJobPostCollectionId({ type, forProfileSlug }: JobPostCollectionNames): string {
  return `job-board-list/${type}/${forProfileSlug ?? ''}`;
}

interface LandedPosts extends Pick<
  ListPage<JobPost>,
  'total' | 'complete' | 'position' | 'reset' | 'metadata' | 'readAt'
> {
  readonly prevState: StoreState;
  readonly collectionId: string;
  readonly newPosts: readonly JobPost[];
  /** Names the query. */
  readonly fetchKey: string | null;
}

export function addPostsToCollectionStoreState(page: LandedPosts): Partial<StoreState> {
  const { prevState, collectionId, fetchKey, newPosts: items, ...rest } = page;
  const listPage = { ...rest, items, offset: 0, refreshKey: null };
  return addPageToList(jobPostRecords, prevState, `${collectionId}/${fetchKey ?? ''}`, listPage);
}

/** A stored list, as long as it answers the same query and still holds. */
export function getCollectionPostsFromStoreState(
  state: StoreState,
  collectionId: string,
  fetchKey: string | null,
) {
  const list = getListWithItems(jobPostRecords, state, `${collectionId}/${fetchKey ?? ''}`);
  const {
    items: jobPosts = null,
    total = null,
    complete = null,
    metadata = null,
  } = list?.invalidatedAt === null ? list : {};
  return { jobPosts, total, complete, metadata };
}

/** Lists that no longer hold are fetched anew. Without a profile, everybody's of this type are. */
export function clearJobPostCollectionsFromStoreState(
  state: StoreState,
  names: JobPostCollectionNames,
): Partial<StoreState> {
  return { listsById: invalidateLists(state.listsById, getJobPostCollectionId(names)) };
}

/** A post that was read alone shows in every list that holds it. */
export function addJobPostToStoreState(state: StoreState, post: JobPost): Partial<StoreState> {
  return addJobPosts(state, [post]);
}

function addJobPosts({ jobPostsBySlug }: StoreState, posts: readonly JobPost[]): Partial<StoreState> {
  return { jobPostsBySlug: putEntries(jobPostsBySlug, posts, ({ slug }) => slug) };
}

function mergeMetadata(old: unknown, latest: unknown): JobPostListMetadata {
  const [before, now] = [old, latest].map(parseJobPostListMetadata) as [
    JobPostListMetadata,
    JobPostListMetadata,
  ];
  return {
    contractTotalCounts: { ...before.contractTotalCounts, ...now.contractTotalCounts },
    contractUnseenCounts: { ...before.contractUnseenCounts, ...now.contractUnseenCounts },
  };
}
