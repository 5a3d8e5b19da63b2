import type { ApiClient } from '@/core/api/ApiClient';
import { distinctBy, range } from '@/core/lists';
import type { Profile } from '@/domain/profile/profile';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import { isPelgraOrgProfile } from '@/domain/profile/profileRules';
import { fetchTrending } from '@/domain/profile/trending';
import type { Page } from '@/ui/lists/usePageLoader';

interface SuggestedOrgsParams {
  readonly offset: number;
  readonly limit: number;
  readonly excludeSensitiveContent: boolean;
}

const MOST_OF_EACH_KIND = 60;
const isNew = (org: Profile) => !org.followed && !isPelgraOrgProfile(org);

/** Publishers to follow: those of the works that everybody looks at, then well-known ones. */
export async function fetchSuggestedOrgs(
  apiClient: ApiClient,
  params: SuggestedOrgsParams,
): Promise<Page<Profile>> {
  const { limit, excludeSensitiveContent } = params;
  const [{ pubsWithWorks }, others] = await Promise.all([
    fetchTrending(apiClient, { limit: 50, excludeSensitiveContent }),
    fetchWellKnownOrgs(apiClient, params),
  ]);
  const trending = pubsWithWorks.map(({ profile }) => profile);
  return {
    data: [
      ...trending.slice(0, limit).filter(isNew),
      ...others.slice(0, Math.max(0, limit - trending.length)),
    ],
    complete: true,
  };
}

async function fetchWellKnownOrgs(apiClient: ApiClient, query: SuggestedOrgsParams): Promise<Profile[]> {
  const fetchOrgs = async (path: string, params?: object) => {
    const orgs = await apiClient.getRequiredRecords<ProfileWithWork>(path, 'profileWithWork', {
      ...query,
      limit: 20,
      ...params,
    });
    return orgs.map(({ profile }) => profile).filter(isNew);
  };
  const [trending, notable, design] = await Promise.all([
    fetchOrgs('/v2/discover/trending-publishers'),
    fetchOrgs('/v2/submission-categories/notable-publishers'),
    fetchOrgs('/v2/submission-categories/orgs-by-admin-tag', {
      adminTag: 'design',
      workMinLoveCount: 1,
      workLimit: 5,
    }),
  ]);
  const merged = range(MOST_OF_EACH_KIND).flatMap((place) =>
    [notable[place], design[place], trending[place]].flatMap((org) => org ?? []),
  );
  return distinctBy(merged, ({ id }) => id);
}
