import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';
import type { StoreState } from '@/core/store/storeState';
import type { SubmissionCategory } from '@/features/calls/submissionCategory';
import { addSubmissionCategoriesToStoreState } from '@/features/calls/submissionCategoryStore';
import { getProfileWorksCollectionId } from '@/features/feed/sources/profileWorkCollection';
import {
  addWorksToCollectionStoreState,
  getCollectionWorksFromStoreState,
} from '@/features/feed/workCollectionStore';
import type { JobPost } from '@/features/jobs/jobPost';
import { fetchPostedJobPosts } from '@/features/jobs/jobPostListApi';
import {
  addPostsToCollectionStoreState,
  getCollectionPostsFromStoreState,
  getJobPostCollectionId,
} from '@/features/jobs/jobPostStore';
import { fetchWorksForProfile } from '@/features/work/profileWorkApi';
import type { Work } from '@/features/work/work';

const PAGE_SIZE = 15;

/** What an organisation shows besides its own works. */
export interface OrgDetailData {
  readonly slug: string;
  readonly covers: readonly Work[];
  readonly submissionCategories: readonly SubmissionCategory[];
  /** The open ones. */
  readonly jobPosts: readonly JobPost[];
}

/** The organisation's data as the store has them; nothing while a part is missing. */
export function getOrgDetailDataFromStoreState(
  forProfileSlug: string,
  state: StoreState,
): OrgDetailData | null {
  const covers = getCollectionWorksFromStoreState(state, getCoversId(forProfileSlug));
  const { jobPosts } = getCollectionPostsFromStoreState(state, getPostsId(forProfileSlug), null);
  const calls = state.submissionCategoriesBySlugs;
  if (!covers || !jobPosts || !calls) return null;

  const submissionCategories = Object.values(calls).filter((call) => call.owner.slug === forProfileSlug);
  return { slug: forProfileSlug, covers, submissionCategories, jobPosts };
}

export function fetchSubmissionCategoriesForOwner(
  apiClient: ApiClient,
  { slug }: { readonly slug: string },
): Promise<SubmissionCategory[]> {
  const path = apiPath`/v2/profiles/${slug}/submission-categories`;
  return apiClient.getRequiredRecords<SubmissionCategory>(path, 'submissionCategory');
}

/** Fetches all parts at once, and gives the update that stores them together. */
export async function fetchOrgDetailData(
  apiClient: ApiClient,
  slug: string,
): Promise<(state: StoreState) => Partial<StoreState>> {
  const page = { offset: 0, limit: PAGE_SIZE };
  const [covers, calls, posts] = await Promise.all([
    fetchWorksForProfile({
      apiClient,
      slug,
      type: 'covers',
      excludeSensitiveContent: isSensitiveContentProhibitedPlatform(),
      ...page,
    }),
    fetchSubmissionCategoriesForOwner(apiClient, { slug }),
    fetchPostedJobPosts(apiClient, {
      forProfileSlug: slug,
      includeManagedRepPosts: false,
      statuses: 'open',
      includeContractCounts: false,
      ...page,
    }),
  ]);

  const coverCount = covers.works.length + (covers.excludedSensitiveWorks ?? 0);
  return (prevState) => ({
    ...addWorksToCollectionStoreState({
      prevState,
      collectionId: getCoversId(slug),
      newWorks: covers.works,
      position: 0,
      complete: covers.complete ?? coverCount < PAGE_SIZE,
    }),
    submissionCategoriesBySlugs: addSubmissionCategoriesToStoreState(prevState, calls)
      .submissionCategoriesBySlugs,
    ...addPostsToCollectionStoreState({
      prevState,
      collectionId: getPostsId(slug),
      newPosts: posts.data,
      total: posts.total,
      complete: posts.complete,
      metadata: posts.metadata,
      position: 0,
      fetchKey: null,
    }),
  });
}

const getCoversId = (slug: string) => getProfileWorksCollectionId(slug, 'covers');
const getPostsId = (slug: string) => getJobPostCollectionId({ type: 'posted', forProfileSlug: slug });
