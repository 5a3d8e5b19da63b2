import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { change } from '@/core/requests/changes';
import { useFetcher } from '@/core/requests/useFetcher';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import type { LoggedInSession } from '@/core/session/session';

import type { JobPostDigestSendInterval } from './jobPostDigest';
import {
  getProfileJobPostDigest,
  setProfileJobPostDigestEmailEnabled,
  setProfileJobPostDigestPushEnabled,
  setProfileJobPostDigestSendInterval,
} from './jobPostDigestApi';

/** The job digest of a profile, and the ways to change it; these never fail towards their caller. */
export function useProfileJobPostDigestSettings({ profile: { slug } }: Pick<LoggedInSession, 'profile'>) {
  const apiClient = useApiClient();
  const { req, refresh } = useFetcher(getProfileJobPostDigest, { slug });
  const [writeReq, write] = useRequestReducer<true>();

  const save = async (send: () => Promise<void>) => {
    write.start();
    try {
      await change(`job-digest/${slug}`, send);
      write.success(true);
    } catch (error) {
      write.fail(normalizeError(error));
    }
  };
  return {
    req,
    error: req.error ?? writeReq.error,
    refresh,
    setEmailEnabled: (enabled: boolean) =>
      save(() => setProfileJobPostDigestEmailEnabled(apiClient, { slug, enabled })),
    setPushEnabled: (enabled: boolean) =>
      save(() => setProfileJobPostDigestPushEnabled(apiClient, { slug, enabled })),
    setSendInterval: (interval: JobPostDigestSendInterval) =>
      save(() => setProfileJobPostDigestSendInterval(apiClient, { slug, interval })),
  };
}
