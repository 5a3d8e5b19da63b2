import { useFetcher } from '@/core/requests/useFetcher';
import { isGlobalContentCategory } from '@/core/vocabulary/genres';
import { fetchContentCategoryCounts } from '@/domain/works/contentCategoryApi';
import {
  CONTENT_CATEGORY_TIMESPAN_DAYS,
  type ContentCategoryWithTrendCount,
  getContentCategoriesWithTrendCount,
} from '@/domain/works/contentCategoryCounts';
import type { Work } from '@/domain/works/work';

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
  const primarySlug = work.primaryCategory;
  const { data: counts } = useFetcher(
    fetchContentCategoryCounts,
    { slug: primarySlug ?? '', timespanDays },
    { enabled: fetchInfo && Boolean(primarySlug) },
  ).req;
  const isOfWork = counts?.contentCategory.slug === primarySlug;

  return {
    primarySlug,
    otherSlugs: (work.tags ?? []).filter((slug) => slug !== primarySlug && !isGlobalContentCategory(slug)),
    primaryCategory:
      (counts && isOfWork && getContentCategoriesWithTrendCount({ cats: [counts], timespanDays })[0]) || null,
  };
}
