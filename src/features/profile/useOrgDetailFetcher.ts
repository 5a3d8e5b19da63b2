import { useEffect, useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { type RequestState, useRequestReducer } from '@/core/requests/useRequestReducer';
import { shallowEqual, useStore, useStoreStateSelector } from '@/core/store/store';
import { useLatestRef } from '@/core/useLatestRef';

import { fetchOrgDetailData, getOrgDetailDataFromStoreState, type OrgDetailData } from './orgDetailData';
import type { Profile } from './profile';

export interface OrgDetailFetcherResult extends RequestState<OrgDetailData> {
  readonly refresh: (options?: { readonly revalidate?: boolean }) => Promise<void>;
}

/** The covers, calls and open jobs of an organisation; people have none. */
export function useOrgDetailFetcher(
  profile: Pick<Profile, 'slug' | 'profileType'> | null | undefined,
  options: { readonly revalidate?: boolean } = {},
): OrgDetailFetcherResult {
  const apiClient = useApiClient();
  const store = useStore();
  const slug = profile?.profileType === 'organization' ? profile.slug : null;
  const data = useStoreStateSelector(
    (state) => (slug ? getOrgDetailDataFromStoreState(slug, state) : null),
    isSameData,
  );
  const [{ loading, error }, actions] = useRequestReducer<null>();
  const optionsRef = useLatestRef(options);
  const shownSlugRef = useRef<string | null>(null);

  const refresh = async ({ revalidate = true }: { readonly revalidate?: boolean } = {}) => {
    if (!slug || (!revalidate && getOrgDetailDataFromStoreState(slug, store.getState()))) return;

    actions.start();
    const answer = await fetchOrgDetailData(apiClient, slug).catch(normalizeError);
    if (!(answer instanceof Error)) store.setState(answer);
    if (shownSlugRef.current !== slug) return;

    if (answer instanceof Error) actions.fail(answer);
    else actions.success();
  };

  useEffect(() => {
    shownSlugRef.current = slug;
    void refresh({ revalidate: optionsRef.current.revalidate });
    return () => {
      shownSlugRef.current = null;
      actions.reset();
    };
    // `refresh` is new on every drawing: only another organisation starts a request.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [slug]);

  return { data, loading, error, refresh };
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
