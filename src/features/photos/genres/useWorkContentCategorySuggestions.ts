import { useLoggedInSession } from '@/core/session/SessionProvider';
import { getApprovedGenreOptions, isAIGenre, isKidsGenre } from '@/core/vocabulary/genres';
import type { WorkImage } from '@/ui/media/imageUrls';

import {
  type AggContentCategories,
  type CategoryProbability,
  combineAndRankSuggestions,
  type ContentCategorySuggestion,
} from './combineAndRankSuggestions';
import { useProfileGenreSources } from './useContentCategoryFollowSuggestions';
import { useTopContentCategoriesFetcher } from './useTopContentCategoriesFetcher';

/** What the app knows of a work that is being posted or edited. */
export interface WorkSuggestionInfo {
  /** For whom the work is posted. */
  readonly forProfileSlug: string;
  /** Null until the image is on the server. */
  readonly workImageInfo: WorkImage | null;
  /** Null until the image is classified; empty when that failed. */
  readonly classificationProbabilities: readonly CategoryProbability[] | null;
  readonly aggContentCategories: AggContentCategories;
  /** The genre from which the member started to post. */
  readonly contextualContentCategorySlug: string | null;
}

interface WorkSuggestionOptions extends WorkSuggestionInfo {
  readonly isForPrimary: boolean;
  readonly excludeSlugs: readonly string[];
}

const LEAST_PROBABILITY = 0.1;
/** A child in a picture is easily missed, and matters more. */
const LEAST_KIDS_PROBABILITY = 0.05;

/** The genres or keywords that suit a work, the best first; 1 is the progress of a list that won't change by itself. */
export function useWorkContentCategorySuggestions(options: WorkSuggestionOptions): {
  readonly loadingProgress: 0 | 0.5 | 1;
  readonly suggestions: readonly ContentCategorySuggestion[];
} {
  const { forProfileSlug, workImageInfo, classificationProbabilities, isForPrimary } = options;
  const { profile } = useLoggedInSession();
  const topCategories = useTopContentCategoriesFetcher().req.data;
  const { newWorks, privateWorks, submissionCats } = useProfileGenreSources({ forProfileSlug });

  const isOwnWork = profile.slug === forProfileSlug;
  const followed = isOwnWork ? topCategories?.filter((category) => category.followed) : null;
  const suggestions = combineAndRankSuggestions({
    isForPrimary,
    forProfileSlug,
    approvedGenres: getApprovedGenreOptions(),
    topCategories,
    aggContentCategories: options.aggContentCategories,
    contextualContentCategorySlug: options.contextualContentCategorySlug,
    works: [...(newWorks ?? []), ...(privateWorks ?? [])],
    classifications: classificationProbabilities?.filter(isLikely) ?? null,
    submissionCats,
    followedSlugs: followed?.map(({ slug }) => slug) ?? [],
    excludeSlugs: options.excludeSlugs,
  });

  const isClassified = !isForPrimary || classificationProbabilities !== null;
  return { loadingProgress: workImageInfo ? (isClassified ? 1 : 0.5) : 0, suggestions };
}

/** Loads ahead what the suggestions for a profile's works are drawn from. */
export function usePreloadWorkContentCategorySuggestions({
  forProfileSlug,
}: {
  readonly forProfileSlug: string;
}) {
  useTopContentCategoriesFetcher();
  useProfileGenreSources({ forProfileSlug });
}

/** Whether a picture is made by AI is for its maker to say. */
function isLikely({ slug, probability }: CategoryProbability): boolean {
  if (isAIGenre(slug)) return false;
  return probability >= (isKidsGenre(slug) ? LEAST_KIDS_PROBABILITY : LEAST_PROBABILITY);
}
