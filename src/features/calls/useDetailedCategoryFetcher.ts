import { useNewName } from '@/core/requests/useNewName';
import type { RequestState } from '@/core/requests/useRequestReducer';
import {
  type StoredFetcherOptions,
  type StoredFetcherResult,
  useStoredFetcher,
} from '@/core/requests/useStoredFetcher';
import { getOwn } from '@/core/store/keyedRecord';
import { CALL_SAVES, CALLS, fetchDetailedCategory } from '@/domain/calls/callApi';
import { getCallKey } from '@/domain/calls/callRules';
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
  options: Pick<StoredFetcherOptions<SubmissionCategory>, 'revalidate' | 'catchesUp'> = {},
): DetailedCategoryResult {
  const slugs = { orgSlug: orgSlug ?? '', catSlug: catSlug ?? '' };
  const subject = orgSlug && catSlug ? `${orgSlug}/${catSlug}` : null;
  const [newKey, tellKey] = useNewName(subject);
  const { refresh, ...state } = useStoredFetcher({
    ...options,
    subject,
    about: [CALLS, CALL_SAVES],
    read: ({ detailedSubmissionCategoriesBySlugs: calls }, key) =>
      (newKey && getOwn(calls, newKey)) || getOwn(calls, key),
    async load(apiClient, key) {
      const call = await fetchDetailedCategory(apiClient, slugs);
      tellKey({ asked: key, name: getCallKey(call) });
      return ({ detailedSubmissionCategoriesBySlugs }) =>
        addDetailedCategoriesToStoreState({ detailedSubmissionCategoriesBySlugs }, [call]);
    },
  });
  return { category: state.data, error: state.error, loading: state.loading, refresh, state };
}
