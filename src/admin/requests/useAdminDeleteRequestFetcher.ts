import { useEffect, useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import type { ProfileSlug } from '@/domain/profile/profile';
import type { AdminProfileSupportRequest } from '@/features/account-deletion/supportRequest';

import { getAdminDeleteRequestForProfile } from './supportRequestApi';

interface FetcherOptions {
  readonly profile: ProfileSlug;
  /** Asks again after so many milliseconds, for as long as the request is being processed. */
  readonly pollInterval?: number;
}

/** The request to delete a profile, if there is one. */
export function useAdminDeleteRequestFetcher({ profile: { slug }, pollInterval }: FetcherOptions) {
  const apiClient = useApiClient();
  const [req, actions] = useRequestReducer<AdminProfileSupportRequest>();
  const timerRef = useRef<ReturnType<typeof setInterval> | null>(null);
  const slugRef = useRef<string | null>(null);

  function cancelPolling() {
    if (timerRef.current !== null) clearInterval(timerRef.current);
    timerRef.current = null;
  }

  async function refresh() {
    actions.start();
    try {
      const found = await getAdminDeleteRequestForProfile(apiClient, { slug });
      if (slugRef.current !== slug) return; // another profile's by now
      if (!isInProcess(found)) cancelPolling();
      actions.success(found);
    } catch (error) {
      if (slugRef.current === slug) actions.fail(normalizeError(error));
    }
  }

  const refreshRef = useRef(refresh);
  useEffect(() => {
    refreshRef.current = refresh;
  });
  useEffect(() => {
    slugRef.current = slug;
    if (pollInterval) timerRef.current = setInterval(() => void refreshRef.current(), pollInterval);
    void refreshRef.current();
    return () => {
      slugRef.current = null;
      if (timerRef.current !== null) clearInterval(timerRef.current);
      timerRef.current = null;
    };
  }, [pollInterval, slug]);

  return { req, cancelPolling, refresh };
}

const isInProcess = (request: AdminProfileSupportRequest | null) =>
  request?.requestStatus === 'queued_for_processing' || request?.requestStatus === 'processing_started';
