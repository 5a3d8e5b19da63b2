import { useEffect, useEffectEvent, useRef } from 'react';

import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';

import type { ChangeLogEntryProps } from './changeLogEntry';
import { combineChangeLogEntries } from './combineChangeLogEntries';
import { useJobPostChangeLogFetcher } from './useJobPostChangeLogFetcher';

interface CombinedHistory {
  readonly contract: JobContract | null;
  readonly jobPost: JobPost | null;
  /** Whether the viewer is on the client's side. */
  readonly isClient: boolean;
  readonly isSupport: boolean;
}

/** The history of a contract and its post, null until it is known; then what loads the post's part again. */
export function useCombinedJobContractChangeLogEntryProps({
  contract,
  jobPost,
  isClient,
  isSupport,
}: CombinedHistory): [ChangeLogEntryProps[] | null, () => Promise<void>] {
  const { data, error, refresh } = useJobPostChangeLogFetcher({ jobPostSlug: jobPost?.slug ?? null });

  // Who acts on the contract may have changed the post before.
  const version = contract?.version ?? null;
  const lastVersion = useRef(version);
  const refreshPost = useEffectEvent(() => void refresh());
  useEffect(() => {
    const isNewVersion = lastVersion.current !== null && lastVersion.current !== version;
    lastVersion.current = version;
    if (isNewVersion) refreshPost();
  }, [version]);

  // A contract without the post's part says more than none.
  const postChangeLogs = data ?? (error ? [] : null);
  const isKnown = contract?.changeLogs && jobPost?.posterProfile && postChangeLogs;
  return [
    isKnown ? combineChangeLogEntries({ contract, jobPost, isClient, isSupport }, postChangeLogs) : null,
    refresh,
  ];
}
