import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { extractRecords } from '@/core/api/apiRecords';
import { InvariantError } from '@/core/errors';
import type { Profile } from '@/domain/profile/profile';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import type { Page } from '@/ui/lists/usePageLoader';

/** A whole list of publishers; the service gives some with works and some without. */
export async function fetchPublishers(
  apiClient: ApiClient,
  path: string,
  query?: ApiQuery,
): Promise<Page<Profile>> {
  const answer = await apiClient.get(path, query);
  const profiles = extractRecords<Profile>(answer, 'profile');
  const profilesWithWorks = extractRecords<ProfileWithWork>(answer, 'profileWithWork');
  if (!profiles && !profilesWithWorks) throw new InvariantError('Missing orgs in org list fetcher');
  return {
    data: [...(profiles ?? []), ...(profilesWithWorks ?? []).map(({ profile }) => profile)],
    complete: true,
  };
}
