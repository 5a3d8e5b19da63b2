import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { useSession } from '@/core/session/SessionProvider';
import { getOwn } from '@/core/store/keyedRecord';
import { useStoreStateSelector } from '@/core/store/store';
import { fetchUnfinishedSubmission } from '@/domain/calls/callApi';
import { setUnfinishedSubmissionStoreState } from '@/domain/submissions/unfinishedSubmissionStore';
import { useSubmitterInfo } from '@/domain/submissions/useSubmitterInfo';
import { useRefocused } from '@/navigation/focus';

import type { CallSlugs } from './useCallPage';

/** What the member began to submit to a call. Who may submit for others is asked first, and has nothing here. */
export function useUnfinishedSubmission({
  orgSlug,
  catSlug,
  enabled,
}: CallSlugs & { readonly enabled: boolean }) {
  const submitterSlug = useSubmitterInfo({ session: useSession() }).defaultSubmitter?.slug;
  const key = `${orgSlug}/${catSlug}`;
  const { data, error, refresh } = useStoredFetcher({
    subject: submitterSlug && enabled ? key : null,
    read: (state) => getOwn(state.unfinishedSubmissionsBySlugs, key),
    async load(apiClient) {
      const slugs = { submitterSlug: submitterSlug ?? '', orgSlug, catSlug };
      const submission = await fetchUnfinishedSubmission(apiClient, slugs);
      return (state) => setUnfinishedSubmissionStoreState(state, slugs, submission);
    },
  });
  const isKnown = useStoreStateSelector(
    (state) => !submitterSlug || getOwn(state.unfinishedSubmissionsBySlugs, key) !== undefined,
  );

  // Elsewhere it may have been begun, sent or deleted.
  useRefocused(() => void refresh());
  return { submission: submitterSlug ? data : null, error, isKnown, refresh };
}
