import {
  type StoredFetcherOptions,
  type StoredFetcherResult,
  useStoredFetcher,
} from '@/core/requests/useStoredFetcher';
import { shallowEqual, useStore, useStoreStateSelector } from '@/core/store/store';
import { CALLS } from '@/domain/calls/callApi';
import { JOB_POSTS } from '@/domain/jobs/jobPostApi';
import type { Profile } from '@/domain/profile/profile';

import {
  fetchOrgDetailData,
  getLoadedOrgDetailData,
  getOrgDetailDataFromStoreState,
  type OrgDetailData,
} from './orgDetailData';

const SHOWN_THINGS = [CALLS, JOB_POSTS];

/**
 * The covers, calls and open jobs of an organisation; people have none. When one of them fails, the others come with the
 * error.
 */
export function useOrgDetailFetcher(
  profile: Pick<Profile, 'slug' | 'profileType'> | null | undefined,
  { revalidate, catchesUp }: Pick<StoredFetcherOptions<OrgDetailData>, 'revalidate' | 'catchesUp'> = {},
): StoredFetcherResult<OrgDetailData> {
  const store = useStore();
  const orgSlug = profile?.profileType === 'organization' ? profile.slug : null;
  const { data, ...request } = useStoredFetcher({
    subject: orgSlug,
    about: SHOWN_THINGS,
    revalidate,
    catchesUp,
    read: (state, slug) => getOrgDetailDataFromStoreState(slug, state),
    isEqual: isSameData,
    async load(apiClient, slug) {
      const { update, failure } = await fetchOrgDetailData(apiClient, slug);
      if (!failure) return update;
      store.setState(update);
      throw failure;
    },
  });

  const isPartial = !data && request.error !== null;
  const loadedParts = useStoreStateSelector(
    (state) => (orgSlug && isPartial ? getLoadedOrgDetailData(orgSlug, state) : null),
    isSameData,
  );
  const known = data ?? loadedParts;
  return { data: known && request.error ? { ...known, isPartial: true } : known, ...request };
}

/** The lists are put together anew for each reading; their records keep their identity. */
function isSameData(a: OrgDetailData | null, b: OrgDetailData | null): boolean {
  if (!a || !b) return a === b;
  return (
    a.slug === b.slug &&
    shallowEqual(a.covers, b.covers) &&
    shallowEqual(a.submissionCategories, b.submissionCategories) &&
    shallowEqual(a.jobPosts, b.jobPosts)
  );
}
