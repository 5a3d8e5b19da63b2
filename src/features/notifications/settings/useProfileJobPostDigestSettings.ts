import { useApiClient } from '@/core/AppContext';
import { change } from '@/core/requests/changes';
import { useFetcher } from '@/core/requests/useFetcher';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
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
  const [writeReq, submit] = useSubmitRequest();

  const save = async (send: () => Promise<void>) => {
    await submit(() => change(`job-digest/${slug}`, send));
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
