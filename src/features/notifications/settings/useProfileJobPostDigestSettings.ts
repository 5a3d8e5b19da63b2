import { useApiClient } from '@/core/AppContext';
import { change, readSettled } from '@/core/requests/changes';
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

const getDigestThing = (slug: string) => `job-digest/${slug}`;

// The page has two tabs, and each reads anew: also while a choice from the other one is on its way.
const readDigest: typeof getProfileJobPostDigest = (apiClient, owner) =>
  readSettled(getDigestThing(owner.slug), () => getProfileJobPostDigest(apiClient, owner));

/** The job digest of a profile, and the ways to change it; these never fail towards their caller. */
export function useProfileJobPostDigestSettings({ profile: { slug } }: Pick<LoggedInSession, 'profile'>) {
  const apiClient = useApiClient();
  const { req, refresh } = useFetcher(readDigest, { slug });
  const [writeReq, submit] = useSubmitRequest();

  const save = async (send: () => Promise<void>) => {
    await submit(() => change(getDigestThing(slug), send));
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
