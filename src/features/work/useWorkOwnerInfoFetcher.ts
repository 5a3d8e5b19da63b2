import { useEffect, useEffectEvent, useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { useSession } from '@/core/session/SessionProvider';
import { canViewPrivateWorkInfo } from '@/domain/profile/permissions';

import type { Work } from './work';
import { getWorkOwnerInfo } from './workApi';
import type { WorkOwnerInfo } from './workSecurityInfo';

interface FetchOptions {
  /** `false` is content with what is there already. */
  readonly revalidate?: boolean;
}

/** What only those behind a work get to know about it; for others it loads nothing. */
export function useWorkOwnerInfoFetcher(work: Work, { revalidate }: FetchOptions = {}) {
  const apiClient = useApiClient();
  const mayView = canViewPrivateWorkInfo(useSession(), work);
  const [{ data, loading, error }, actions] = useRequestReducer<WorkOwnerInfo>();
  const latestSlugRef = useRef<string | null>(null);
  const { slug } = work;
  const ownerInfo = data?.slug === slug ? data : null;

  const refresh = async (options: FetchOptions = {}) => {
    if (!mayView || (options.revalidate === false && ownerInfo)) return;
    latestSlugRef.current = slug;
    // The view may turn to another work in the meantime.
    const isCurrent = () => latestSlugRef.current === slug;
    actions.start();
    try {
      const loaded = await getWorkOwnerInfo(apiClient, { slug });
      if (isCurrent()) actions.success(loaded);
    } catch (failure) {
      if (isCurrent()) actions.fail(normalizeError(failure));
    }
  };

  const load = useEffectEvent(() => void refresh({ revalidate }));
  useEffect(() => load(), [slug, mayView]);

  return { ownerInfo, loading, error, refresh };
}
