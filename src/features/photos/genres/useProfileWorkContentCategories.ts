import type { ApiClient } from '@/core/api/ApiClient';
import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getOwn } from '@/core/store/keyedRecord';
import { isGlobalContentCategory } from '@/core/vocabulary/genres';
import type { ContentCategory } from '@/domain/works/contentCategory';
import { fetchCreditedSubmissionCategories } from '@/domain/works/contentCategoryApi';

const SUBMISSION_LIMIT = 20;
const FRESH_FOR = 300_000;

interface ProfileWorkContentCategories {
  readonly dateRefreshed: number;
  readonly limit: number;
  readonly fromSubmissionsCreditedOn: readonly ContentCategory[];
}

interface ProfileWorkContentCategoriesParams {
  readonly profileSlug: string;
  readonly includeGlobal?: boolean;
}

/** The genres of the submissions on which a profile is credited; null while there is no answer. */
export function useProfileWorkContentCategories({
  profileSlug,
  includeGlobal = false,
}: ProfileWorkContentCategoriesParams): ProfileWorkContentCategories | null {
  const { data: stored } = useStoredFetcher({
    subject: profileSlug,
    revalidate: false,
    read: ({ profileWorkContentCategoriesBySlug }, slug) => getOwn(profileWorkContentCategoriesBySlug, slug),
    isEnough: ({ limit, dateRefreshed }) =>
      limit === SUBMISSION_LIMIT && Date.now() - dateRefreshed < FRESH_FOR,
    async load(apiClient, slug) {
      const fromSubmissionsCreditedOn = await fetchCategories(apiClient, slug);
      const entry = { dateRefreshed: Date.now(), limit: SUBMISSION_LIMIT, fromSubmissionsCreditedOn };
      return ({ profileWorkContentCategoriesBySlug }) => ({
        profileWorkContentCategoriesBySlug: { ...profileWorkContentCategoriesBySlug, [slug]: entry },
      });
    },
  });

  if (!stored) return null;
  const fromSubmissionsCreditedOn = stored.fromSubmissionsCreditedOn.filter(
    ({ slug }) => includeGlobal || !isGlobalContentCategory(slug),
  );
  return { ...stored, fromSubmissionsCreditedOn };
}

async function fetchCategories(apiClient: ApiClient, profileSlug: string) {
  try {
    return await fetchCreditedSubmissionCategories(apiClient, {
      profileSlug,
      submissionLimit: SUBMISSION_LIMIT,
    });
  } catch (error) {
    // It only helps to order suggestions; they do without.
    console.warn('Unable to load the genres of submissions', error);
    throw error;
  }
}
