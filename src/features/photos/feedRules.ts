import isDeepEqual from 'fast-deep-equal';

import { t, type TextKey } from '@/core/texts/translations';
import {
  ALL_PSUEDO_CATEGORY_SLUG,
  FOR_YOU_PSEUDO_CATEGORY_SLUG,
  getContentCategoryTitleFromSlug,
  NEW_PSEUDO_CATEGORY_SLUG,
} from '@/core/vocabulary/genres';

import type { WorkFeedParams } from './workFeedParams';

const TITLES: Readonly<Record<string, TextKey>> = {
  trending: 'trending',
  popular: 'trending',
  latest: 'new',
  new: 'new',
  following: 'following',
  forYou: 'forYou',
};

/** The feed's name, as the page's title. */
export function getFeedTitle(feedType: string, categorySlugs?: readonly string[] | null): string {
  const title = t(Object.hasOwn(TITLES, feedType) ? TITLES[feedType]! : 'feed');
  if (!categorySlugs?.length) return title;
  return `${categorySlugs.map(getContentCategoryTitleFromSlug).join(', ')} - ${title}`;
}

const PSEUDO_CATEGORIES: readonly string[] = [
  ALL_PSUEDO_CATEGORY_SLUG,
  FOR_YOU_PSEUDO_CATEGORY_SLUG,
  NEW_PSEUDO_CATEGORY_SLUG,
];

/** The genre of a feed that shows one. */
export function getChosenGenre(categorySlug: string | null | undefined): string | null {
  return categorySlug && !PSEUDO_CATEGORIES.includes(categorySlug) ? categorySlug : null;
}

/** What tells a member's view of the feed apart from another, but is nobody's choice. */
const GIVEN_PARAMS: ReadonlySet<string> = new Set(['profileSlug', 'refreshedAt', 'experimentalCategoryFeed']);

/** The ranking parameters that somebody has changed. */
export function getCustomFeedParams(
  feedParams: WorkFeedParams | null | undefined,
  defaultParams: WorkFeedParams,
): Partial<WorkFeedParams> {
  const changed = Object.entries(feedParams ?? {}).filter(
    ([name, value]) =>
      !GIVEN_PARAMS.has(name) && !isDeepEqual(value, defaultParams[name as keyof WorkFeedParams]),
  );
  return Object.fromEntries(changed);
}
