import isDeepEqual from 'fast-deep-equal';

import { InvariantError } from '@/core/errors';
import { isSameListKey, layPageIntoSlugs } from '@/core/lists';
import { copyKeyedRecord, getOwn } from '@/core/store/keyedRecord';
import type { StoreState } from '@/core/store/storeState';

import type { JobPost, JobPostCollection, JobPostListMetadata } from './jobPost';
import type { JobPostListPage } from './jobPostListApi';
import { parseJobPostListMetadata } from './jobPostListMetadata';

export function getJobPostCollectionId({
  type,
  forProfileSlug,
}: {
  readonly type: 'all' | 'posted' | 'saved' | 'admin';
  readonly forProfileSlug?: string | null;
}): string {
  return `job-board-list/${type}/${forProfileSlug ?? ''}`;
}

interface LandedPosts extends Pick<JobPostListPage, 'total' | 'complete'> {
  readonly prevState: Pick<StoreState, 'jobPostsBySlug' | 'jobPostCollectionsById'>;
  readonly collectionId: string;
  readonly newPosts: readonly JobPost[];
  readonly metadata: JobPostListMetadata | null;
  /** Where the posts stand in the stored list. */
  readonly position: number;
  /** Names the query; a list of another one makes room. */
  readonly fetchKey: string | null;
}

export function addPostsToCollectionStoreState(
  page: LandedPosts,
): Pick<StoreState, 'jobPostsBySlug' | 'jobPostCollectionsById'> {
  const { prevState, collectionId, newPosts, position, fetchKey, total, complete } = page;
  const stored = getCollection(prevState, collectionId, fetchKey);
  const newSlugs = newPosts.map(({ slug }) => slug);

  const collection: JobPostCollection = {
    id: collectionId,
    fetchKey,
    total,
    complete,
    slugs: layPageIntoSlugs(stored?.slugs, newSlugs, position),
    metadata: mergeMetadata(stored?.metadata, page.metadata),
  };
  return {
    jobPostsBySlug: updateJobPostsBySlug(prevState.jobPostsBySlug, newPosts),
    jobPostCollectionsById: {
      ...prevState.jobPostCollectionsById,
      [getPlace(collectionId, fetchKey)]: collection,
    },
  };
}

export interface StoredJobPosts {
  readonly jobPosts: readonly JobPost[] | null;
  readonly total: number | null;
  readonly complete: boolean | null;
  readonly metadata: JobPostListMetadata | null;
}

/** A stored list, as long as it answers the same query. */
export function getCollectionPostsFromStoreState(
  state: Pick<StoreState, 'jobPostsBySlug' | 'jobPostCollectionsById'>,
  collectionId: string,
  fetchKey: string | null,
): StoredJobPosts {
  const collection = getCollection(state, collectionId, fetchKey);
  return {
    jobPosts: getPosts(state.jobPostsBySlug, collection?.slugs),
    total: collection?.total ?? null,
    complete: collection?.complete ?? null,
    metadata: collection?.metadata ?? null,
  };
}

/** The same list as an earlier refresh left it. */
export function getOlderPostsFromStoreState(
  state: Pick<StoreState, 'jobPostsBySlug' | 'jobPostCollectionsById'>,
  collectionId: string,
  fetchKey: string | null,
): readonly JobPost[] | null {
  const older = getOwn(state.jobPostCollectionsById, getPlace(collectionId, fetchKey));
  return older && isSameListKey(older.fetchKey, fetchKey)
    ? getPosts(state.jobPostsBySlug, older.slugs)
    : null;
}

/** Lists that no longer hold are fetched anew. Without a profile, everybody's of this type go. */
export function clearJobPostCollectionsFromStoreState(
  { jobPostCollectionsById }: Pick<StoreState, 'jobPostCollectionsById'>,
  names: Parameters<typeof getJobPostCollectionId>[0],
): Pick<StoreState, 'jobPostCollectionsById'> {
  const start = getJobPostCollectionId(names);
  const kept = Object.entries(jobPostCollectionsById ?? {}).filter(([id]) => !id.startsWith(start));
  return { jobPostCollectionsById: Object.fromEntries(kept) };
}

export function hasJobPostCollection(
  { jobPostCollectionsById }: Pick<StoreState, 'jobPostCollectionsById'>,
  names: Parameters<typeof getJobPostCollectionId>[0],
): boolean {
  const id = getJobPostCollectionId(names);
  return Object.values(jobPostCollectionsById ?? {}).some((collection) => collection?.id === id);
}

/** A post that was read alone shows in every list that holds it. */
export function addJobPostToStoreState(
  { jobPostsBySlug }: Pick<StoreState, 'jobPostsBySlug'>,
  post: JobPost,
): Pick<StoreState, 'jobPostsBySlug'> {
  return { jobPostsBySlug: updateJobPostsBySlug(jobPostsBySlug, [post]) };
}

function getPosts(
  jobPostsBySlug: StoreState['jobPostsBySlug'],
  slugs: readonly string[] | null | undefined,
): JobPost[] | null {
  if (!slugs || (!jobPostsBySlug && slugs.length > 0)) return null;
  return slugs.map((slug) => {
    const post = getOwn(jobPostsBySlug, slug);
    if (!post) throw new InvariantError(`Missing post for slug ${slug}`);
    return post;
  });
}

/** Posts that did not change keep their identity. */
function updateJobPostsBySlug(
  jobPostsBySlug: StoreState['jobPostsBySlug'],
  posts: readonly JobPost[],
): StoreState['jobPostsBySlug'] {
  const changed = posts.filter((post) => !isDeepEqual(getOwn(jobPostsBySlug, post.slug), post));
  if (jobPostsBySlug && changed.length === 0) return jobPostsBySlug;

  const updated = copyKeyedRecord(jobPostsBySlug);
  for (const post of changed) updated[post.slug] = post;
  return updated;
}

function getCollection(
  { jobPostCollectionsById }: Pick<StoreState, 'jobPostCollectionsById'>,
  collectionId: string,
  fetchKey: string | null,
): JobPostCollection | undefined {
  const stored = getOwn(jobPostCollectionsById, getPlace(collectionId, fetchKey));
  return stored?.fetchKey === fetchKey ? stored : undefined;
}

/** A page shows the plain list of an organisation's posts while another searches in it: each has a place of its own. */
function getPlace(collectionId: string, fetchKey: string | null): string {
  return fetchKey === null ? collectionId : `${collectionId}?`;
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
