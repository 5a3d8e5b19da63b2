import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getApprovedGenreOptions, getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import type { ContentCategoryOpenCallsDetail } from '@/domain/works/contentCategoryCounts';
import { useCatchUp } from '@/ui/loading/useCatchUp';

interface GenreSection {
  readonly value: string;
  readonly label: string;
}

/** The genres that have open calls, those with most calls first; null until that is known. */
export function useGetPublishedGenreSections(): readonly GenreSection[] | null {
  const { data, error, refresh } = useStoredFetcher({
    subject: 'open-call-for-work-counts',
    revalidate: false,
    read: (state) => state.topContentCategoriesByOpenCalls,
    async load(apiClient) {
      const slugs = getApprovedGenreOptions().map(({ value }) => value);
      const topContentCategoriesByOpenCalls =
        await apiClient.getRequiredRecords<ContentCategoryOpenCallsDetail>(
          '/v2/content-categories/open-call-for-work-counts',
          'contentCategoryDetail',
          { slugs: slugs.join(',') },
        );
      return () => ({ topContentCategoriesByOpenCalls });
    },
  });
  // Without the counts the page just ends early: nobody is asked to try again.
  useCatchUp(() => void refresh(), error !== null);
  return data && rankGenres(data);
}

function rankGenres(counts: readonly ContentCategoryOpenCallsDetail[]): GenreSection[] {
  return counts
    .filter(({ openCallForWorkCount }) => openCallForWorkCount > 0)
    .sort((a, b) => b.openCallForWorkCount - a.openCallForWorkCount)
    .map(({ contentCategory: { slug } }) => ({ value: slug, label: getContentCategoryTitleFromSlug(slug) }));
}
