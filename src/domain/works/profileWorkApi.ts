import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { readPageContext } from '@/core/api/readPageContext';
import { distinctBy, range } from '@/core/lists';
import { PELGRA_PROFILE_SLUG } from '@/domain/profile/profileRules';

import type { ProfileWorkType } from './profileWorkCollection';
import type { Work } from './work';
import type { WorkCollectionPage } from './workCollection';

interface FetchWorksForProfileParams {
  readonly apiClient: ApiClient;
  readonly slug: string;
  readonly type: ProfileWorkType;
  readonly categorySlug?: string | null;
  /** Puts the works of one shoot together, where the list can do that. */
  readonly experimentalFeed?: boolean;
  readonly excludeSensitiveContent?: boolean;
  readonly offset: number;
  readonly limit: number;
}

interface ProfileWorkList {
  readonly list: string;
  readonly canGroup?: boolean;
  readonly ranking?: { readonly decayLength: string; readonly decayDays: number };
}

const PROFILE_WORK_LISTS: Readonly<Record<ProfileWorkType, ProfileWorkList>> = {
  hot: { list: 'hot-works', canGroup: true, ranking: { decayLength: '180d', decayDays: 180 } },
  latest: { list: 'latest-works', canGroup: true },
  popular: { list: 'most-loved-works', canGroup: true },
  loved: { list: 'loved-works' },
  covers: { list: 'cover-works' },
  private: { list: 'private-works' },
};

/** One page of a profile's works. */
export async function fetchWorksForProfile(params: FetchWorksForProfileParams): Promise<WorkCollectionPage> {
  // Only their owner sees private works.
  const excludeSensitiveContent = params.type !== 'private' && params.excludeSensitiveContent === true;
  const { records, context } = await fetchRecords(params, excludeSensitiveContent);
  const works = excludeSensitiveContent ? records.filter((work) => !work.hasSensitiveContent) : records;
  return {
    works,
    entries: works.map(({ feedRow }) => feedRow ?? null),
    ...readPageContext(context),
    ...(excludeSensitiveContent && { excludedSensitiveWorks: records.length - works.length }),
  };
}

async function fetchRecords(params: FetchWorksForProfileParams, excludeSensitiveContent: boolean) {
  const { apiClient, slug, type, categorySlug, experimentalFeed, offset, limit } = params;
  // The service's own profile stands for its staff, who post under their own names.
  if (slug === PELGRA_PROFILE_SLUG) return { records: [], context: { total: 0, complete: true } };

  const { list, canGroup, ranking } = PROFILE_WORK_LISTS[type];
  const path = apiPath`/v2/profiles/${slug}/${canGroup && experimentalFeed ? `${list}-grouped` : list}`;
  return apiClient.getRequiredRecordsWithContext<Work>(path, 'work', {
    contentCategorySlug: categorySlug || undefined,
    contentCategoryIsPrimary: true,
    excludeSensitiveContent,
    ...ranking,
    limit,
    offset,
  });
}

interface FetchWorksForProfilesParams extends Omit<
  FetchWorksForProfileParams,
  'slug' | 'categorySlug' | 'experimentalFeed'
> {
  readonly slugs: readonly string[];
}

/** The works of several profiles in turn: everyone's first, everyone's second, and so on. */
export async function fetchWorksForProfiles({
  slugs,
  ...params
}: FetchWorksForProfilesParams): Promise<Work[]> {
  const pages = await Promise.all(slugs.map((slug) => fetchWorksForProfile({ ...params, slug })));
  return takeInTurn(
    pages.map(({ works }) => works),
    params.limit,
  );
}

/** Everyone's first work, everyone's second, and so on; each work once. */
export function takeInTurn(lists: readonly (readonly Work[])[], limit: number): Work[] {
  const works = range(Math.max(0, limit)).flatMap((index) => lists.flatMap((list) => list[index] ?? []));
  return distinctBy(works, (work) => work.id);
}
