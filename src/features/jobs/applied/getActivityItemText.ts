import type { JobContract, JobContractChangeLog } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isJobPostClosed, isScoutingJobType } from '@/domain/jobs/jobPostRules';

type Contract = Pick<
  JobContract,
  | 'status'
  | 'moderationStatus'
  | 'dateFirstProposed'
  | 'initialMessage'
  | 'dateClientLastMessaged'
  | 'dateApplicantLastViewed'
>;

/** The last thing that happened with an application, as its applicant reads it. */
export function getActivityItemText(
  entry: JobContractChangeLog | null,
  contract: Contract,
  post: Pick<JobPost, 'status' | 'jobType'>,
): string | null {
  if (!entry) return contract.status === 'draft' ? 'Unfinished' : null;

  const prefix = entry.isApplicant ? 'You: ' : '';
  const isRejected = contract.moderationStatus === 'rejected';
  const text = isRejected ? 'Application rejected' : getStepText(entry, contract, post, prefix);
  const isFirst = entry.dateCreated === contract.dateFirstProposed && !entry.note;
  const words = (isFirst && contract.initialMessage) || entry.note;
  if (!words) return text;
  return text ? `${text} · ${words}` : `${prefix}${words}`;
}

function getStepText(
  { updatedValues }: JobContractChangeLog,
  { dateClientLastMessaged, dateApplicantLastViewed }: Contract,
  post: Pick<JobPost, 'status' | 'jobType'>,
  prefix: string,
): string | null {
  const status = updatedValues.status?.newValue;
  const isScouting = isScoutingJobType(post.jobType);
  if (status === 'accepted_by_both') return `${prefix}Accepted ${isScouting ? 'offer' : 'job'}`;
  if (status === 'withdrawn_by_applicant' || status === 'withdrawn_by_client') return `${prefix}Withdrew`;
  if (isJobPostClosed(post)) return 'Post closed';
  if (status === 'proposed_by_applicant') return `${prefix}Sent ${isScouting ? 'application' : 'proposal'}`;
  if (status === 'offered_by_client') return `${prefix}Offered job`;
  return (dateClientLastMessaged ?? 0) > (dateApplicantLastViewed ?? 0) ? 'New messages' : null;
}
