import { parseIsoDate } from '@/core/texts/dates';
import {
  FOR_YOU_PSEUDO_CATEGORY_SLUG,
  isGlobalContentCategory,
  shouldGenreHaveCredits,
} from '@/core/vocabulary/genres';
import { type FeedType, parseStringList } from '@/navigation/paths/feedTypes';
import { readFlag, readNumber } from '@/navigation/readParams';

/** How the service ranks a feed. We only hand these on; staff can tune them on the feed screen. */
export interface WorkFeedParams {
  readonly decayDays: number;
  readonly decay: number;
  readonly cutoffDays: number;
  readonly futureCutoffDays: number;
  readonly postBatchSeconds: number;
  readonly postBatchLimit: number;
  readonly eligibleWorkSubqueryLimit: number;
  readonly alwaysIncludePrimaryContentCategory: boolean;
  readonly minContentCategoryWeight: number;
  readonly primaryContentCategoryBoost: number;
  readonly includeGloballyMuted: boolean;
  readonly includeContentCategoryMuted: boolean;
  readonly excludeSensitiveContent: boolean;
  /** Only the grouped feeds take a list of their own. */
  readonly excludeContentCategorySlugs: readonly string[];
  readonly freshGracePeriodSeconds: number;
  readonly freshCutoffPeriodSeconds: number;
  readonly spreadIntervalSeconds: number;
  readonly multiCreditBoost: number;
  readonly multiCreditPostBatchLimitMultiplier: number;
  readonly minLoveCount: number;
  /** The moment that the feed looks back from; null for now. */
  readonly originDate: number | null;
  readonly allowCached: boolean;
  /** The viewer's. */
  readonly profileSlug: string | null;
  /** A new time asks for the feed anew. */
  readonly refreshedAt: number | null;
  readonly experimentalCategoryFeed: 'grouped' | null;
}

const HOUR = 3600;
const DAY = 24 * HOUR;

export const DEFAULT_WORK_FEED_PARAMS: WorkFeedParams = {
  decayDays: 2,
  decay: 0.25,
  cutoffDays: 14,
  futureCutoffDays: 0,
  postBatchSeconds: 7 * DAY,
  postBatchLimit: 1,
  eligibleWorkSubqueryLimit: 0,
  alwaysIncludePrimaryContentCategory: true,
  minContentCategoryWeight: 0.15,
  primaryContentCategoryBoost: 2,
  includeGloballyMuted: false,
  includeContentCategoryMuted: false,
  excludeSensitiveContent: false,
  excludeContentCategorySlugs: [],
  freshGracePeriodSeconds: 36 * HOUR,
  freshCutoffPeriodSeconds: 7 * DAY,
  spreadIntervalSeconds: 0,
  multiCreditBoost: 1,
  multiCreditPostBatchLimitMultiplier: 1,
  minLoveCount: 0,
  originDate: null,
  allowCached: true,
  profileSlug: null,
  refreshedAt: null,
  experimentalCategoryFeed: null,
};

/** Where whole teams make the works, those with a team count for more; the latest works come in larger batches. */
export function getDefaultFeedParamsForFeedType(
  feedType: FeedType,
  categorySlugs: readonly string[],
): WorkFeedParams {
  const expectsCredits =
    categorySlugs.length === 0 ||
    categorySlugs.some(
      (slug) =>
        isGlobalContentCategory(slug) ||
        slug === FOR_YOU_PSEUDO_CATEGORY_SLUG ||
        shouldGenreHaveCredits(slug),
    );
  return {
    ...DEFAULT_WORK_FEED_PARAMS,
    multiCreditBoost: expectsCredits ? 1.2 : 1,
    ...(feedType === 'latest' && {
      postBatchSeconds: 30 * DAY,
      postBatchLimit: 15,
      multiCreditPostBatchLimitMultiplier: 2,
    }),
  };
}

interface ParseWorkFeedParamsInputs {
  /** Of a route or a form: texts, numbers or flags. */
  readonly values: Readonly<Record<string, unknown>>;
  readonly viewerSlug?: string | null;
  readonly refreshedAt?: number | null;
  readonly experimentalCategoryFeed?: WorkFeedParams['experimentalCategoryFeed'];
  readonly defaults?: WorkFeedParams;
}

/** Reads ranking parameters. A 0 counts as no value, so it never replaces a default. */
export function parseWorkFeedParams({
  values,
  viewerSlug,
  refreshedAt,
  experimentalCategoryFeed,
  defaults = DEFAULT_WORK_FEED_PARAMS,
}: ParseWorkFeedParamsInputs): WorkFeedParams {
  const chosen: Record<string, number | boolean> = {};
  for (const [name, byDefault] of Object.entries(DEFAULT_WORK_FEED_PARAMS)) {
    const value = values[name];
    const number = typeof byDefault === 'number' && readNumber(value);
    if (number) chosen[name] = number;
    if (typeof byDefault === 'boolean' && value != null) chosen[name] = readFlag(value) ?? false;
  }
  const { originDate, date, excludeContentCategorySlugs } = values;
  return {
    ...defaults,
    ...chosen,
    excludeContentCategorySlugs:
      typeof excludeContentCategorySlugs === 'string' ? parseStringList(excludeContentCategorySlugs) : [],
    originDate: readDate(originDate) || readNumber(originDate) || readNumber(date) || defaults.originDate,
    profileSlug: viewerSlug ?? null,
    refreshedAt: refreshedAt ?? null,
    experimentalCategoryFeed: experimentalCategoryFeed ?? null,
  };
}

function readDate(value: unknown): number | null {
  return typeof value === 'string' ? parseIsoDate(value)?.getTime() || null : null;
}
