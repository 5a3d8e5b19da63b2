import { type GenreSlug, isApprovedGenre } from '@/core/vocabulary/genres';
import { isMedium, type Medium } from '@/core/vocabulary/mediums';
import { isAsked, readText } from '@/navigation/readParams';

const LEVELS = ['elite', 'premium', 'more'] as const;
const ORG_TYPES = ['notable', 'influential', 'new', 'offPlatform'] as const;

/** Older links name the two orders differently. */
const SORTS: ReadonlyMap<unknown, 'socialScore' | 'closeDate'> = new Map([
  ['socialScore', 'socialScore'],
  ['reach', 'socialScore'],
  ['closeDate', 'closeDate'],
  ['deadline', 'closeDate'],
]);

export interface GetPublishedFilters {
  /** A new value loads every list of the screen again; it is no filter. */
  readonly refreshKey: string | null;
  readonly genre: GenreSlug | null;
  readonly medium: Medium | null;
  readonly proOnly: boolean | null;
  readonly sort: 'socialScore' | 'closeDate' | null;
  readonly search: string | null;
  readonly free: boolean | null;
  readonly level: (typeof LEVELS)[number] | null;
  readonly orgType: (typeof ORG_TYPES)[number] | null;
}

export const defaultGetPublishedFilters = parseGetPublishedFilters({});

/** Reads the filters of the Get Published screen from its route; what fits no filter is left out. */
export function parseGetPublishedFilters(params: { readonly [name: string]: unknown }): GetPublishedFilters {
  const { q } = params;
  const level = LEVELS.find((known) => known === q) ?? null;
  const orgType = ORG_TYPES.find((known) => known === q) ?? null;
  const isWord = !level && !orgType && !isApprovedGenre(q) && !isMedium(q);

  return {
    refreshKey: params.refreshKey ? readText(params.refreshKey) : null,
    genre: [q, params.genre].find(isApprovedGenre) ?? null,
    medium: [q, params.medium].find(isMedium) ?? null,
    proOnly: isAsked(params.proOnly) || null,
    sort: SORTS.get(params.sort) ?? null,
    search: readText(params.search) ?? (isWord ? readText(q) : null),
    free: isAsked(params.free) || null,
    level,
    orgType,
  };
}

export function countGetPublishedFilters({ refreshKey: _refreshKey, ...filters }: GetPublishedFilters) {
  return Object.values(filters).filter((value) => value !== null).length;
}

/** Publishers of one level or kind have a page of their own. */
export function shouldShowGetPublishedDetail({ level, orgType }: GetPublishedFilters): boolean {
  return level !== null || orgType !== null;
}
