import { useEffect } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { isGlobalContentCategory } from '@/core/vocabulary/genres';
import { fetchContentCategoryCounts } from '@/features/feed/contentCategoryApi';
import {
  CONTENT_CATEGORY_TIMESPAN_DAYS,
  type ContentCategoryWithTrendCount,
  getContentCategoriesWithTrendCount,
} from '@/features/feed/contentCategoryCounts';

import type { Work } from '../work';

interface WorkContentCategories {
  readonly primarySlug: string | null;
  readonly otherSlugs: readonly string[];
  /** The primary genre with its counts, once they are asked for and there. */
  readonly primaryCategory: ContentCategoryWithTrendCount | null;
}

const timespanDays = CONTENT_CATEGORY_TIMESPAN_DAYS;

/** The genres of a work. */
export function useWorkContentCategories({
  work,
  fetchInfo = false,
}: {
  readonly work: Pick<Work, 'primaryCategory' | 'tags'>;
  /** Asks for the primary genre's counts. */
  readonly fetchInfo?: boolean;
}): WorkContentCategories {
  const apiClient = useApiClient();
  const [{ data }, actions] = useRequestReducer<ContentCategoryWithTrendCount>();
  const primarySlug = work.primaryCategory;
  const askedSlug = fetchInfo ? primarySlug : null;

  useEffect(() => {
    if (!askedSlug) return undefined;
    let isCurrent = true;
    actions.start();
    fetchContentCategoryCounts(apiClient, { slug: askedSlug, timespanDays }).then(
      (counts) => {
        if (isCurrent)
          actions.success(getContentCategoriesWithTrendCount({ cats: [counts], timespanDays })[0]);
      },
      (error: unknown) => {
        if (isCurrent) actions.fail(normalizeError(error));
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [apiClient, actions, askedSlug]);

  return {
    primarySlug,
    otherSlugs: (work.tags ?? []).filter((slug) => slug !== primarySlug && !isGlobalContentCategory(slug)),
    primaryCategory: data?.slug === primarySlug ? data : null,
  };
}
