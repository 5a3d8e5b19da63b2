import {
  ALL_PSUEDO_CATEGORY_SLUG,
  FOR_YOU_PSEUDO_CATEGORY_SLUG,
  isApprovedGenre,
} from '@/core/vocabulary/genres';

const FEED_TYPES = ['popular', 'latest', 'following'] as const;

export type FeedType = (typeof FEED_TYPES)[number];

export const DEFAULT_FEED_TYPE: FeedType = 'popular';

export interface FeedSelection {
  readonly feedType: FeedType;
  readonly categorySlugs: readonly string[];
}

/** The id of a ranked feed's collection, "feed/latest/fashion,beauty". */
export function getFeedWorkCollectionId(
  feedType?: string | null,
  categorySlugs?: readonly string[] | string | null,
): string {
  const categories = typeof categorySlugs === 'string' ? categorySlugs : (categorySlugs ?? []).join(',');
  return `feed/${feedType || DEFAULT_FEED_TYPE}/${categories}`;
}

/** Reads a feed's type and genres. A genre may stand in the place of the type: the popular feed of it. */
export function parseFeedTypeAndCategorySlugs(type: unknown, category: unknown): FeedSelection {
  if (!category && (isApprovedGenre(type) || type === FOR_YOU_PSEUDO_CATEGORY_SLUG)) {
    return { feedType: DEFAULT_FEED_TYPE, categorySlugs: [type] };
  }

  const feedType = FEED_TYPES.find((known) => known === type) ?? DEFAULT_FEED_TYPE;
  const categorySlugs = feedType === 'following' ? [] : parseStringList(category);
  return { feedType, categorySlugs: categorySlugs.filter((slug) => slug !== ALL_PSUEDO_CATEGORY_SLUG) };
}

/** The same for a feed screen's parameters; without any, the member sees the genres that they follow. */
export function parseFeedTypeAndCategorySlugsFromParams({
  type,
  category,
}: {
  readonly type?: unknown;
  readonly category?: unknown;
}): FeedSelection {
  if (!type && !category) {
    return { feedType: DEFAULT_FEED_TYPE, categorySlugs: [FOR_YOU_PSEUDO_CATEGORY_SLUG] };
  }
  return parseFeedTypeAndCategorySlugs(type, category);
}

/** A list that comes as one text with commas, or as it is. */
export function parseStringList(value: unknown): readonly string[] {
  if (typeof value === 'string') {
    return value
      .split(',')
      .map((item) => item.trim())
      .filter(Boolean);
  }
  const isList = Array.isArray(value) && typeof value[0] === 'string' && value[0].trim() !== '';
  return isList ? value.filter((item): item is string => typeof item === 'string') : [];
}
