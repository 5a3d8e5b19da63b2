import { useEffect, useState } from 'react';

import { distinctBy } from '@/core/lists';
import { useLatestRef } from '@/core/useLatestRef';
import { isSensitiveContentGenre } from '@/core/vocabulary/genres';
import type { ContentCategoryWithTrendCount } from '@/domain/works/contentCategoryCounts';
import { getProfileWorksCollectionId } from '@/domain/works/profileWorkCollection';

import { useWorkCollectionFetcher } from '../useWorkCollectionFetcher';
import {
  combineAndRankContentCategorySuggestions,
  type GenreFollowSuggestion,
} from './combineAndRankContentCategorySuggestions';
import { useContentCategoryFollowSuggestions } from './useContentCategoryFollowSuggestions';
import type { TopContentCategoriesResult } from './useTopContentCategoriesFetcher';

const MAX_SUGGESTIONS = 6;
/** How long the list waits for suggestions before it shows without them. */
const PATIENCE = 3000;

type Categories = readonly ContentCategoryWithTrendCount[];

export type TopCategoriesRequest = TopContentCategoriesResult['req'];

export interface CategoryLists {
  readonly topCats: Categories;
  readonly sensitiveCats: Categories;
  /** Null when there was no time to wait for them. */
  readonly suggestedCats: Categories | null;
}

export interface CategoryListsRequest {
  readonly data: CategoryLists | null;
  readonly loading: boolean;
  readonly error: Error | null;
}

interface VisitorListsParams {
  readonly topCatsReq: TopCategoriesRequest;
  readonly excludeGenres?: readonly string[];
}

interface MemberListsParams extends VisitorListsParams {
  readonly forProfileSlug: string;
  /** Who brought the member here. */
  readonly referringProfileSlug: string | null;
}

/** The genres for a member to choose from, headed by those that suit them. */
export function useContentCategorySuggestionsWithTrendCount({
  topCatsReq,
  forProfileSlug,
  referringProfileSlug,
  excludeGenres = [],
}: MemberListsParams): CategoryListsRequest {
  const own = useContentCategoryFollowSuggestions({ forProfileSlug });
  const referrers = useReferrerSuggestions(referringProfileSlug);
  const topCats = topCatsReq.data;
  const suggestions =
    own && referrers && topCats ? joinSuggestions([...own, ...referrers], topCats, excludeGenres) : null;
  const patience = usePatience(suggestions !== null);

  const isWaiting = suggestions === null && patience === 'waiting';
  const suggestedCats = patience === 'lost' ? null : suggestions;
  return {
    data: topCats && !isWaiting ? splitCategories(topCats, suggestedCats, excludeGenres) : null,
    loading: topCatsReq.loading || suggestions === null,
    error: topCatsReq.error,
  };
}

/** The genres for a visitor to choose from. */
export function useContentCategoryFollowSuggestionsWithTrendCountLoggedOut({
  topCatsReq,
  excludeGenres = [],
}: VisitorListsParams): CategoryListsRequest {
  const { data, loading, error } = topCatsReq;
  return { data: data && splitCategories(data, null, excludeGenres), loading, error };
}

/** What suits the referrer may suit the member too. Drawn from the works that have loaded first, and left at that. */
function useReferrerSuggestions(profileSlug: string | null): readonly GenreFollowSuggestion[] | null {
  const [suggestions, setSuggestions] = useState<readonly GenreFollowSuggestion[] | null>(null);
  const { works, error } = useWorkCollectionFetcher({
    collectionId: getProfileWorksCollectionId(profileSlug ?? '', 'latest'),
    enabled: profileSlug !== null,
    revalidate: false,
    excludeSensitiveContent: false,
  });

  if (profileSlug === null) return [];
  if (!suggestions && (works || error)) {
    setSuggestions(
      combineAndRankContentCategorySuggestions({ forProfileSlug: profileSlug, newWorks: works }),
    );
  }
  return suggestions;
}

/** Lost when the suggestions were not ready in time: a list that is being read must not change its order. */
function usePatience(isReady: boolean): 'waiting' | 'kept' | 'lost' {
  const [patience, setPatience] = useState<'waiting' | 'kept' | 'lost'>('waiting');
  const isReadyRef = useLatestRef(isReady);

  useEffect(() => {
    const timer = setTimeout(() => setPatience(isReadyRef.current ? 'kept' : 'lost'), PATIENCE);
    return () => clearTimeout(timer);
  }, [isReadyRef]);

  return patience;
}

function joinSuggestions(
  suggestions: readonly GenreFollowSuggestion[],
  topCats: Categories,
  excludeGenres: readonly string[],
): Categories {
  const topBySlug = new Map(topCats.map((category) => [category.slug, category]));
  const best = suggestions.filter(({ slug }) => !excludeGenres.includes(slug)).slice(0, MAX_SUGGESTIONS);
  const joined = best.map((suggestion) => {
    const top = topBySlug.get(suggestion.slug);
    return {
      ...suggestion,
      postsPerMonth: top?.postsPerMonth || null,
      followerCount: top?.followerCount || null,
      followed: top?.followed || null,
    };
  });
  return distinctBy(joined, ({ slug }) => slug);
}

function splitCategories(
  topCats: Categories,
  suggestedCats: Categories | null,
  excludeGenres: readonly string[],
): CategoryLists {
  const elsewhere = new Set([...excludeGenres, ...(suggestedCats ?? []).map(({ slug }) => slug)]);
  const rest = topCats.filter(({ slug }) => !elsewhere.has(slug));
  return {
    topCats: rest.filter(({ slug }) => !isSensitiveContentGenre(slug)),
    sensitiveCats: rest.filter(({ slug }) => isSensitiveContentGenre(slug)),
    suggestedCats,
  };
}
