import {
  type GenreOption,
  getContentCategoryTitleFromSlug,
  isAIGenre,
  isApprovedGenre,
  isKidsGenre,
} from '@/core/vocabulary/genres';
import type { ContentCategory } from '@/domain/works/contentCategory';
import type { ContentCategoryWithTrendCount } from '@/domain/works/contentCategoryCounts';
import type { Work } from '@/domain/works/work';

import { countWorkGenres, getShares } from './countWorkGenres';

/** A genre or keyword proposed for a work; a higher score fits better. */
export interface ContentCategorySuggestion {
  readonly slug: string;
  readonly label: string;
  readonly postsPerMonth: number | null;
  readonly score?: number;
  /** A keyword that the member has just typed. */
  readonly isNew?: boolean;
}

interface CategoryCount {
  readonly slug: string;
  readonly count: number;
}

/** The genres that the works of one upload already carry. */
export interface AggContentCategories {
  readonly primary: readonly CategoryCount[];
  readonly secondary: readonly CategoryCount[];
}

/** What the image classifier saw, each with a probability from 0 to 1. */
export interface CategoryProbability {
  readonly slug: string;
  readonly probability: number;
}

interface RankingSources {
  /** Approved genres only; otherwise any keyword may be proposed. */
  readonly isForPrimary: boolean;
  readonly forProfileSlug: string;
  readonly approvedGenres: readonly GenreOption[];
  readonly topCategories: readonly ContentCategoryWithTrendCount[] | null;
  readonly aggContentCategories: AggContentCategories;
  readonly contextualContentCategorySlug?: string | null;
  readonly works: readonly Work[];
  readonly classifications: readonly CategoryProbability[] | null;
  readonly submissionCats: readonly ContentCategory[] | null;
  readonly followedSlugs: readonly string[];
  readonly excludeSlugs: readonly string[];
}

const AI_FACTOR = 100;

/** Everything that speaks for a genre adds to its score; the best come first. */
export function combineAndRankSuggestions(sources: RankingSources): ContentCategorySuggestion[] {
  const { isForPrimary, aggContentCategories, contextualContentCategorySlug, excludeSlugs } = sources;
  const { postsPerMonthMap, maxPostsPerMonth } = getPostsPerMonthInfo(sources.topCategories);
  const workCounts = countWorkGenres(sources.works, sources.forProfileSlug);

  const scores = new Map<string, number>();
  const add = (slug: string, score: number) => {
    if (!isForPrimary || isApprovedGenre(slug)) scores.set(slug, (scores.get(slug) ?? 0) + score);
  };
  const addShares = (counts: ReadonlyMap<string, number>, weight: number, aiFactor = 1) => {
    for (const [slug, share] of getShares(counts)) {
      add(slug, weight * share * (isAIGenre(slug) ? aiFactor : 1));
    }
  };

  for (const { value } of sources.approvedGenres) {
    add(value, (postsPerMonthMap.get(value) ?? 0) / maxPostsPerMonth);
  }
  addShares(getCountMap(aggContentCategories.primary), 100);
  addShares(getCountMap(aggContentCategories.secondary), isForPrimary ? 10 : 50);
  if (contextualContentCategorySlug) add(contextualContentCategorySlug, 20);
  addShares(workCounts.primary, 10, AI_FACTOR);
  addShares(workCounts.tags, 5, AI_FACTOR);
  for (const { slug, probability } of sources.classifications ?? []) {
    // What the classifier alone came up with is worth a look, however unsure it is.
    add(slug, 100 * (scores.has(slug) ? probability : 1) + (isKidsGenre(slug) ? 20 : 0));
  }
  for (const { slug } of sources.submissionCats ?? []) add(slug, 2);
  for (const slug of sources.followedSlugs) add(slug, 1);

  const labels = new Map<string, string>(sources.approvedGenres.map(({ value, label }) => [value, label]));
  return Array.from(scores, ([slug, score]) => ({
    slug,
    label: labels.get(slug) ?? getContentCategoryTitleFromSlug(slug),
    postsPerMonth: postsPerMonthMap.get(slug) || null,
    score,
  }))
    .filter(({ slug }) => !excludeSlugs.includes(slug))
    .sort((a, b) => b.score - a.score);
}

export function getPostsPerMonthInfo(topCategories?: readonly ContentCategoryWithTrendCount[] | null) {
  const postsPerMonthMap = new Map(
    topCategories?.map(({ slug, postsPerMonth }) => [slug, postsPerMonth ?? 0]),
  );
  return { postsPerMonthMap, maxPostsPerMonth: Math.max(1, ...postsPerMonthMap.values()) };
}

function getCountMap(counts: readonly CategoryCount[]): Map<string, number> {
  return new Map(counts.map(({ slug, count }) => [slug, count]));
}
