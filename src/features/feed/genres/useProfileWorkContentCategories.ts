import { useEffect } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { getOwn } from '@/core/store/keyedRecord';
import { type Store, useStore, useStoreStateSelector } from '@/core/store/store';
import { isGlobalContentCategory } from '@/core/vocabulary/genres';

import type { ContentCategory } from '../contentCategory';
import { fetchCreditedSubmissionCategories } from '../contentCategoryApi';

const SUBMISSION_LIMIT = 20;
const FRESH_FOR = 300_000;

export interface ProfileWorkContentCategories {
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
  const apiClient = useApiClient();
  const store = useStore();
  const stored = useStoreStateSelector((state) =>
    getOwn(state.profileWorkContentCategoriesBySlug, profileSlug),
  );

  useEffect(() => {
    void refreshCategories(apiClient, store, profileSlug);
  }, [apiClient, store, profileSlug]);

  if (!stored) return null;
  const fromSubmissionsCreditedOn = stored.fromSubmissionsCreditedOn.filter(
    ({ slug }) => includeGlobal || !isGlobalContentCategory(slug),
  );
  return { ...stored, fromSubmissionsCreditedOn };
}

async function refreshCategories(apiClient: ApiClient, store: Store, profileSlug: string): Promise<void> {
  const stored = getOwn(store.getState().profileWorkContentCategoriesBySlug, profileSlug);
  if (stored?.limit === SUBMISSION_LIMIT && Date.now() - stored.dateRefreshed < FRESH_FOR) return;

  try {
    const fromSubmissionsCreditedOn = await fetchCreditedSubmissionCategories(apiClient, {
      profileSlug,
      submissionLimit: SUBMISSION_LIMIT,
    });
    const entry = { dateRefreshed: Date.now(), limit: SUBMISSION_LIMIT, fromSubmissionsCreditedOn };
    store.setState(({ profileWorkContentCategoriesBySlug }) => ({
      profileWorkContentCategoriesBySlug: { ...profileWorkContentCategoriesBySlug, [profileSlug]: entry },
    }));
  } catch (error) {
    // It only helps to order suggestions; they do without.
    console.warn('Unable to load the genres of submissions', error);
  }
}
