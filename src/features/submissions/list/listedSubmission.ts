import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Submission } from '@/domain/submissions/submission';

/** What a list keeps of a submission. The works and the call's options would fill a phone's memory. */
export interface ListedSubmission extends Pick<
  Submission,
  | 'id'
  | 'title'
  | 'status'
  | 'submitter'
  | 'amountPaid'
  | 'dateCreated'
  | 'dateLastActivity'
  | 'lastSeen'
  | 'latestActivityItem'
> {
  readonly category: Pick<SubmissionCategory, 'title' | 'medium' | 'owner'>;
}

export function toListedSubmission(submission: Submission): ListedSubmission {
  const { id, title, status, submitter, amountPaid, category } = submission;
  const { dateCreated, dateLastActivity, lastSeen, latestActivityItem } = submission;
  const { title: callTitle, medium, owner } = category;
  const dates = { dateCreated, dateLastActivity, lastSeen, latestActivityItem };
  return {
    id,
    title,
    status,
    submitter,
    amountPaid,
    ...dates,
    category: { title: callTitle, medium, owner },
  };
}
