import { useCallForWorkListFetcher } from '@/features/calls/useCallForWorkListFetcher';
import type { GetPublishedFilters } from '@/navigation/paths/getPublishedFilters';

export interface GenreSectionProps {
  readonly filters: GetPublishedFilters;
  readonly genre: string;
  readonly paddingLeft: number;
}

interface GenreCallsOptions extends Pick<GenreSectionProps, 'filters' | 'genre'> {
  /** Whether the genre is what a call is mainly about. */
  readonly section: 'specialized' | 'nonSpecialized';
}

/** All calls of a genre that suit the other filters. */
export function useGenreCallsFetcher({ filters, genre, section }: GenreCallsOptions) {
  return useCallForWorkListFetcher({
    collectionId: `get-published/genre-${genre}/${section}`,
    owner: null,
    path: '/v2/submission-categories/by-genre',
    params: { genre, section, limit: 1000 },
    filters,
    refreshKey: filters.refreshKey,
  });
}
