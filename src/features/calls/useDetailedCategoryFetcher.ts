import type { RequestState } from '@/core/requests/useRequestReducer';
import { type StoredFetcherResult, useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { CALLS, fetchDetailedCategory } from '@/domain/calls/callApi';
import { getCategoryBySlugs } from '@/domain/calls/callRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { addDetailedCategoriesToStoreState } from '@/domain/calls/submissionCategoryStore';

interface DetailedCategoryResult extends Pick<
  StoredFetcherResult<SubmissionCategory>,
  'error' | 'loading' | 'refresh'
> {
  readonly category: SubmissionCategory | null;
  readonly state: RequestState<SubmissionCategory>;
}

/** A call with its requirements and ways to submit. */
export function useDetailedCategoryFetcher(
  orgSlug: string | null | undefined,
  catSlug: string | null | undefined,
  /** `false` is content with what the store has. */
  { revalidate }: { readonly revalidate?: boolean } = {},
): DetailedCategoryResult {
  const slugs = { orgSlug: orgSlug ?? '', catSlug: catSlug ?? '' };
  const { refresh, ...state } = useStoredFetcher({
    subject: orgSlug && catSlug ? `${orgSlug}/${catSlug}` : null,
    revalidate,
    about: CALLS,
    read({ detailedSubmissionCategoriesBySlugs }) {
      const call = getCategoryBySlugs(detailedSubmissionCategoriesBySlugs, slugs.orgSlug, slugs.catSlug);
      return call?.slug === slugs.catSlug && call.owner.slug === slugs.orgSlug ? call : null;
    },
    async load(apiClient) {
      const call = await fetchDetailedCategory(apiClient, slugs);
      return ({ detailedSubmissionCategoriesBySlugs }) =>
        addDetailedCategoriesToStoreState({ detailedSubmissionCategoriesBySlugs }, [call]);
    },
  });
  return { category: state.data, error: state.error, loading: state.loading, refresh, state };
}
