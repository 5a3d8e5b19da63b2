import type { JobContract, JobContractChangeLog } from '@/domain/jobs/jobContract';
import { jobContractMessagesUnseenByClient } from '@/domain/jobs/jobContractUnseen';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isJobPostClosed, isScoutingJobType } from '@/domain/jobs/jobPostRules';

interface Latest {
  readonly latestItem: JobContractChangeLog | null;
  readonly contract: JobContract;
  readonly post: Pick<JobPost, 'status' | 'jobType'>;
}

/** The last thing that happened with an application, as the client reads it. */
export function getJobContractLatestActivityTextForClient(latest: Latest): string | null {
  const { latestItem: item, contract } = latest;
  if (!item) return contract.status === 'draft' ? 'Unfinished' : null;

  const prefix = item.isApplicant ? '' : 'You: ';
  const isRejected = item.updatedValues.moderationStatus?.newValue === 'rejected';
  const text = isRejected ? 'Application rejected' : getStepText({ ...latest, latestItem: item }, prefix);
  const isFirst = item.dateCreated === contract.dateFirstProposed && !item.note;
  const words = (isFirst && contract.initialMessage) || item.note;
  if (!words) return text;
  return text ? `${text} · ${words}` : `${prefix}${words}`;
}

function getStepText(
  { latestItem, contract, post }: Latest & { readonly latestItem: JobContractChangeLog },
  prefix: string,
): string | null {
  const status = latestItem.updatedValues.status?.newValue;
  const noun = isScoutingJobType(post.jobType) ? 'Application' : 'Proposal';
  if (status === 'accepted_by_both') return `${prefix}Accepted offer`;
  if (status === 'withdrawn_by_applicant' || status === 'withdrawn_by_client') return `${prefix}Withdrew`;
  if (isJobPostClosed(post)) return 'Post closed';
  if (status === 'proposed_by_applicant') return `${prefix}${noun} received`;
  if (status === 'offered_by_client') return `${prefix}Offered job`;
  if (jobContractMessagesUnseenByClient(contract)) return 'New messages';
  return !status && contract.status === 'proposed_by_applicant' ? `${prefix}${noun} updated` : null;
}
