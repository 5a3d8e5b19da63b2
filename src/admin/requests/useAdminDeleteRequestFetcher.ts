import { useEffect } from 'react';

import { useFetcher } from '@/core/requests/useFetcher';
import type { ProfileSlug } from '@/domain/profile/profile';
import type { AdminProfileSupportRequest } from '@/features/account-deletion/supportRequest';

import { getAdminDeleteRequestForProfile, SUPPORT_REQUESTS } from './supportRequestApi';

interface FetcherOptions {
  readonly profile: ProfileSlug;
  /** Asks again after so many milliseconds, for as long as the request is being processed. */
  readonly pollInterval?: number;
}

/** The request to delete a profile, if there is one. */
export function useAdminDeleteRequestFetcher({ profile: { slug }, pollInterval }: FetcherOptions) {
  const { req, refresh } = useFetcher(getAdminDeleteRequestForProfile, { slug }, { about: SUPPORT_REQUESTS });
  const isOver = !req.loading && !req.error && !isInProcess(req.data);

  useEffect(() => {
    if (!pollInterval || isOver) return undefined;
    const timer = setInterval(() => void refresh(), pollInterval);
    return () => clearInterval(timer);
  }, [pollInterval, isOver, refresh, slug]);

  return { req, refresh };
}

const isInProcess = (request: AdminProfileSupportRequest | null) =>
  request?.requestStatus === 'queued_for_processing' || request?.requestStatus === 'processing_started';
