import {
  getContentCategoryTitleFromSlug,
  isAIGenre,
  isApprovedGenre,
  isSensitiveContentGenre,
} from '@/core/vocabulary/genres';
import type { ContentCategory } from '@/domain/works/contentCategory';
import type { Work } from '@/domain/works/work';

import { countWorkGenres, getShares } from './countWorkGenres';

/** A genre that suits a profile; a higher score suits better. */
export interface GenreFollowSuggestion {
  readonly slug: string;
  readonly label: string;
  readonly score: number;
}

interface RankingInput {
  readonly forProfileSlug: string;
  readonly newWorks?: readonly Work[] | null;
  readonly privateWorks?: readonly Work[] | null;
  /** The genres of submissions on which the profile is credited. */
  readonly submissionCats?: readonly ContentCategory[] | null;
}

const PRIMARY_SCORE = 10;
const TAG_SCORE = 5;
const SUBMISSION_SCORE = 2;

/** The approved genres in which a profile works, the likeliest first. */
export function combineAndRankContentCategorySuggestions({
  forProfileSlug,
  newWorks,
  privateWorks,
  submissionCats,
}: RankingInput): GenreFollowSuggestion[] {
  const works = [...(newWorks ?? []), ...(privateWorks ?? [])].sort((a, b) => b.dateCreated - a.dateCreated);
  const counts = countWorkGenres(works, forProfileSlug);

  const scores = new Map<string, number>();
  const add = (slug: string, score: number) => {
    if (isApprovedGenre(slug)) scores.set(slug, (scores.get(slug) ?? 0) + score);
  };
  for (const [slug, share] of getShares(counts.primary)) add(slug, PRIMARY_SCORE * share * getFactor(slug));
  for (const [slug, share] of getShares(counts.tags)) add(slug, TAG_SCORE * share * getFactor(slug));
  for (const { slug } of submissionCats ?? []) add(slug, SUBMISSION_SCORE);

  return Array.from(scores, ([slug, score]) => ({
    slug,
    label: getContentCategoryTitleFromSlug(slug),
    score,
  })).sort((a, b) => b.score - a.score);
}

/** Who makes AI pictures wants to see them first of all. */
function getFactor(slug: string): number {
  if (isAIGenre(slug)) return 100;
  return isSensitiveContentGenre(slug) ? 0.8 : 1;
}
