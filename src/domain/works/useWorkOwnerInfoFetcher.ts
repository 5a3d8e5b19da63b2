import { useFetcher } from '@/core/requests/useFetcher';
import { useSession } from '@/core/session/SessionProvider';
import { canViewPrivateWorkInfo } from '@/domain/profile/permissions';

import type { Work } from './work';
import { getWorkOwnerInfo, getWorkThing } from './workApi';

/** What only those behind a work get to know about it; for others it loads nothing. */
export function useWorkOwnerInfoFetcher(work: Work) {
  const { slug } = work;
  const enabled = canViewPrivateWorkInfo(useSession(), work);
  const { req, refresh } = useFetcher(getWorkOwnerInfo, { slug }, { enabled, about: getWorkThing(slug) });
  const ownerInfo = req.data?.slug === slug ? req.data : null;

  return {
    ownerInfo,
    loading: req.loading,
    error: req.error,
    /** `revalidate: false` is content with what is there already. */
    refresh: async ({ revalidate }: { readonly revalidate?: boolean } = {}) => {
      if (revalidate !== false || !ownerInfo) await refresh();
    },
  };
}
