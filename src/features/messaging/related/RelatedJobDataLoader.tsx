import { useEffect, useEffectEvent } from 'react';

import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import { getListedJobPostThing } from '@/domain/jobs/jobPostApi';
import { useJobPostFetcher } from '@/domain/jobs/useJobPostFetcher';
import type { Profile } from '@/domain/profile/profile';
import { useJobContractContext } from '@/features/job-contracts/JobContractContext';
import { useJobContractFetcher } from '@/features/job-contracts/useJobContractFetcher';
import { useJobContractNotificationWatcher } from '@/features/job-contracts/useJobContractNotificationWatcher';
import type { ChangeLogEntryProps } from '@/features/jobs/history/changeLogEntry';
import { useCombinedJobContractChangeLogEntryProps } from '@/features/jobs/history/useCombinedJobContractChangeLogEntryProps';

export interface RelatedJobData {
  readonly jobPost: JobPost;
  readonly contract: JobContract | null;
  /** What happened to the contract, the newest first. */
  readonly activity: readonly ChangeLogEntryProps[] | null;
}

type OnLoaded = (data: RelatedJobData, refresh: () => void) => void;

interface RelatedJobDataLoaderProps {
  /** In whose name the member talks. */
  readonly profile: Profile;
  readonly jobPostSlug: string;
  readonly initialJobPost: JobPost | null;
  readonly initialContract: JobContract | null;
  readonly onLoaded: OnLoaded;
  readonly onFailed: () => void;
}

/** Keeps the job that a conversation is about up to date. It draws nothing. */
export function RelatedJobDataLoader(props: RelatedJobDataLoaderProps) {
  const context = useJobContractContext();
  // Beside the contract itself everything is there already.
  return context ? (
    <Report data={context} onLoaded={props.onLoaded} refresh={doNothing} />
  ) : (
    <Loader {...props} />
  );
}

function Loader({
  profile,
  jobPostSlug,
  initialJobPost,
  initialContract,
  onLoaded,
  onFailed,
}: RelatedJobDataLoaderProps) {
  const about = getListedJobPostThing(jobPostSlug);
  const post = useJobPostFetcher({ jobPostSlug, initialJobPost, about });
  const contractId = initialContract?.id ?? null;
  const contract = useJobContractFetcher({ contractId, initialContract });
  const isClient = contract.data?.applicantProfileId !== profile.id;
  const [activity, refreshActivity] = useCombinedJobContractChangeLogEntryProps({
    contract: contract.data,
    jobPost: post.data,
    isClient,
    isSupport: false,
  });
  const refresh = () => {
    void contract.refresh();
    void post.refresh();
    void refreshActivity();
  };
  useJobContractNotificationWatcher({
    contractId,
    jobPostSlug,
    hideNotification: true,
    onReceived: refresh,
  });

  const isReady = post.data && (activity || contractId === null);
  const hasFailed = !isReady && (post.error ?? contract.error) !== null;
  const reportFailure = useEffectEvent(onFailed);
  useEffect(() => {
    if (hasFailed) reportFailure();
  }, [hasFailed]);

  return isReady ? (
    <Report
      data={{ jobPost: post.data, contract: contract.data, activity }}
      onLoaded={onLoaded}
      refresh={refresh}
    />
  ) : null;
}

interface ReportProps {
  readonly data: RelatedJobData;
  readonly refresh: () => void;
  readonly onLoaded: OnLoaded;
}

function Report({ data: { jobPost, contract, activity }, refresh, onLoaded }: ReportProps) {
  const refreshLatest = useEffectEvent(refresh);
  const report = useEffectEvent(() => onLoaded({ jobPost, contract, activity }, () => refreshLatest()));
  useEffect(() => report(), [jobPost, contract, activity]);
  return null;
}

const doNothing = () => {};
