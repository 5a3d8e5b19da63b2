import { getProfileWorksCollectionId } from '@/domain/works/profileWorkCollection';

import { useWorkCollectionFetcher } from '../useWorkCollectionFetcher';
import {
  combineAndRankContentCategorySuggestions,
  type GenreFollowSuggestion,
} from './combineAndRankContentCategorySuggestions';
import { useProfileWorkContentCategories } from './useProfileWorkContentCategories';
import { useTopApprovedGenresFetcher } from './useTopApprovedGenresFetcher';

interface ForProfile {
  readonly forProfileSlug: string;
}

/** The genres that suit a profile, ranked; null until all that they are drawn from has loaded. */
export function useContentCategoryFollowSuggestions({
  forProfileSlug,
}: ForProfile): readonly GenreFollowSuggestion[] | null {
  const { newWorks, privateWorks, submissionCats } = useProfileGenreSources({ forProfileSlug });
  if (!newWorks || !privateWorks || !submissionCats) return null;
  return combineAndRankContentCategorySuggestions({ forProfileSlug, newWorks, privateWorks, submissionCats });
}

/** Loads ahead what a list of genres to follow will need. */
function usePreloadContentCategoryFollowSuggestions({ forProfileSlug }: ForProfile) {
  useTopApprovedGenresFetcher();
  useProfileGenreSources({ forProfileSlug, revalidate: true });
}

/** Stands on the step before a list of genres; draws nothing. */
export function PreloadContentCategorySuggestions({ forProfileSlug }: ForProfile) {
  usePreloadContentCategoryFollowSuggestions({ forProfileSlug });
  return null;
}

/** Everything that tells in which genres a profile works. */
export function useProfileGenreSources({
  forProfileSlug,
  revalidate = false,
}: ForProfile & { readonly revalidate?: boolean }) {
  const options = { revalidate, excludeSensitiveContent: false };
  const latest = useWorkCollectionFetcher({
    collectionId: getProfileWorksCollectionId(forProfileSlug, 'latest'),
    ...options,
  });
  const hidden = useWorkCollectionFetcher({
    collectionId: getProfileWorksCollectionId(forProfileSlug, 'private'),
    ...options,
  });
  const categories = useProfileWorkContentCategories({ profileSlug: forProfileSlug });
  return {
    newWorks: latest.works,
    privateWorks: hidden.works,
    submissionCats: categories?.fromSubmissionsCreditedOn ?? null,
  };
}
