import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { normalizeError } from '@/core/errors';
import { takeMoment } from '@/core/requests/changes';
import { isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';
import type { StoreState } from '@/core/store/storeState';
import { isCategoryClosed } from '@/domain/calls/callRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { addSubmissionCategoriesToStoreState } from '@/domain/calls/submissionCategoryStore';
import type { JobPost } from '@/domain/jobs/jobPost';
import { fetchPostedJobPosts } from '@/domain/jobs/jobPostListApi';
import { isJobPostOver } from '@/domain/jobs/jobPostRules';
import {
  addPostsToCollectionStoreState,
  getCollectionPostsFromStoreState,
  getJobPostCollectionId,
} from '@/domain/jobs/jobPostStore';
import type { ProfileSlug } from '@/domain/profile/profile';
import { fetchWorksForProfile } from '@/domain/works/profileWorkApi';
import { getProfileWorksCollectionId } from '@/domain/works/profileWorkCollection';
import type { Work } from '@/domain/works/work';
import {
  addWorksToCollectionStoreState,
  getCollectionWorksFromStoreState,
} from '@/domain/works/workCollectionStore';

const FIRST_PAGE = { offset: 0, limit: 15 };

/** What an organisation shows besides its own works. */
export interface OrgDetailData {
  readonly slug: string;
  readonly covers: readonly Work[];
  readonly submissionCategories: readonly SubmissionCategory[];
  /** The open ones. */
  readonly jobPosts: readonly JobPost[];
  /** Some of it did not load: an empty list may be one of those. */
  readonly isPartial?: true;
}

/** The organisation's data as the store has them; nothing while a part is missing. */
export function getOrgDetailDataFromStoreState(
  forProfileSlug: string,
  state: StoreState,
): OrgDetailData | null {
  const { covers, submissionCategories, jobPosts } = getStoredParts(forProfileSlug, state);
  return covers && submissionCategories && jobPosts
    ? { slug: forProfileSlug, covers, submissionCategories, jobPosts }
    : null;
}

/** The parts that did load, when others failed; nothing when none did. */
export function getLoadedOrgDetailData(slug: string, state: StoreState): OrgDetailData | null {
  const { covers, submissionCategories, jobPosts } = getStoredParts(slug, state);
  return covers || jobPosts || submissionCategories?.length
    ? {
        slug,
        covers: covers ?? [],
        submissionCategories: submissionCategories ?? [],
        jobPosts: jobPosts ?? [],
      }
    : null;
}

function getStoredParts(slug: string, state: StoreState) {
  const calls = state.submissionCategoriesBySlugs;
  const { jobPosts } = getCollectionPostsFromStoreState(state, getPostsId(slug), null);
  return {
    covers: getCollectionWorksFromStoreState(state, getCoversId(slug)),
    submissionCategories: calls
      ? Object.values(calls).filter((call) => call.owner.slug === slug && isListed(call))
      : null,
    jobPosts: jobPosts && jobPosts.filter((post) => !isJobPostOver(post)),
  };
}

/** The store also knows calls that are over, which the member saved, and those that only a link leads to. */
function isListed(call: SubmissionCategory): boolean {
  return call.visibility !== 'unlisted' && !isCategoryClosed(call);
}

export function fetchSubmissionCategoriesForOwner(
  apiClient: ApiClient,
  { slug }: ProfileSlug,
): Promise<SubmissionCategory[]> {
  const path = apiPath`/v2/profiles/${slug}/submission-categories`;
  return apiClient.getRequiredRecords<SubmissionCategory>(path, 'submissionCategory');
}

type Update = (state: StoreState) => Partial<StoreState>;

/** Asks for all parts at once. Gives one update for those that came, and the failure of another. */
export async function fetchOrgDetailData(
  apiClient: ApiClient,
  slug: string,
): Promise<{ readonly update: Update; readonly failure: Error | undefined }> {
  const parts = [fetchCovers(apiClient, slug), fetchCalls(apiClient, slug), fetchOpenPosts(apiClient, slug)];
  const answers = await Promise.all(parts.map((part) => part.catch(normalizeError)));
  const updates = answers.filter((answer) => typeof answer === 'function');
  return {
    update: (state) => Object.assign({}, ...updates.map((update) => update(state))) as Partial<StoreState>,
    failure: answers.find((answer) => answer instanceof Error),
  };
}

async function fetchCovers(apiClient: ApiClient, slug: string): Promise<Update> {
  const { works, excludedSensitiveWorks, complete } = await fetchWorksForProfile({
    apiClient,
    slug,
    type: 'covers',
    excludeSensitiveContent: isSensitiveContentProhibitedPlatform(),
    ...FIRST_PAGE,
  });
  const isComplete = complete ?? works.length + (excludedSensitiveWorks ?? 0) < FIRST_PAGE.limit;
  return (prevState) => {
    const stored = getCollectionWorksFromStoreState(prevState, getCoversId(slug)) ?? [];
    const lastKnown = stored.findLastIndex((work) => works.some((one) => one.slug === work.slug));
    return addWorksToCollectionStoreState({
      prevState,
      collectionId: getCoversId(slug),
      newWorks: isComplete ? works : [...works, ...stored.slice(lastKnown + 1)], // loaded further down
      position: 0,
      reset: true,
      complete: isComplete,
      isWithoutSensitive: isSensitiveContentProhibitedPlatform(),
    });
  };
}

async function fetchCalls(apiClient: ApiClient, slug: string): Promise<Update> {
  const calls = await fetchSubmissionCategoriesForOwner(apiClient, { slug });
  return ({ submissionCategoriesBySlugs }) => {
    const isNamed = ({ id }: SubmissionCategory) => calls.some((call) => call.id === id);
    // Other lists may still hold them.
    const takenBack = Object.values(submissionCategoriesBySlugs ?? {})
      .filter((call) => call.owner.slug === slug && isListed(call) && !isNamed(call))
      .map((call) => ({ ...call, visibility: 'unlisted' as const }));
    return addSubmissionCategoriesToStoreState({ submissionCategoriesBySlugs }, [...takenBack, ...calls]);
  };
}

async function fetchOpenPosts(apiClient: ApiClient, slug: string): Promise<Update> {
  const readAt = takeMoment();
  const { data, ...page } = await fetchPostedJobPosts(apiClient, {
    forProfileSlug: slug,
    includeManagedRepPosts: false,
    statuses: 'open',
    includeContractCounts: false,
    ...FIRST_PAGE,
  });
  return (prevState) =>
    addPostsToCollectionStoreState({
      prevState,
      collectionId: getPostsId(slug),
      newPosts: data,
      position: 0,
      fetchKey: null,
      readAt,
      reset: true,
      ...page,
    });
}

const getCoversId = (slug: string) => getProfileWorksCollectionId(slug, 'covers');
const getPostsId = (slug: string) => getJobPostCollectionId({ type: 'posted', forProfileSlug: slug });
