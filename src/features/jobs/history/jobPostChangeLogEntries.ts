import { getJobPostPaymentHistory } from '@/domain/jobs/jobPaymentHistory';
import type { JobPost, JobPostChangeLog, UpdatedValues } from '@/domain/jobs/jobPost';

import type { ChangeLogEntryProps } from './changeLogEntry';
import { getActingClient } from './changeLogProfiles';
import { getDisplayUpdatedValues } from './jobPostUpdatedValues';

const STATUS_SUMMARIES = new Map<unknown, string>([
  ['open', 'Opened job post'],
  ['applicationsClosed', 'Closed applications'],
  ['canceled', 'Closed job post'],
  ['filled', 'Closed job post'],
]);

const MODERATION_SUMMARIES = new Map<unknown, string>([
  ['approved', 'Approved job post'],
  ['rejected', 'Rejected job post'],
  ['under_review', 'Placed job post in review'],
  ['restricted', 'Restricted job post'],
]);

interface JobPostHistory {
  readonly jobPost: JobPost;
  readonly changeLogs: readonly JobPostChangeLog[];
  readonly minDate: number | null;
  readonly maxDate: number | null;
  readonly isClient: boolean;
  /** Only ever to the client. */
  readonly showModerationUpdates: boolean;
}

/** The changes of a job post as members read them, in the order given. */
export function getJobPostChangeLogEntryProps(history: JobPostHistory): ChangeLogEntryProps[] {
  const { jobPost, changeLogs, minDate, maxDate, isClient } = history;
  const payments = getJobPostPaymentHistory(jobPost, changeLogs);
  const showModeration = isClient && history.showModerationUpdates;

  return changeLogs.flatMap(({ dateCreated: date, editor, note, updatedValues }) => {
    const isInTime = (minDate === null || date >= minDate) && (maxDate === null || date <= maxDate);
    const summary = summarize(updatedValues);
    if (!isInTime || (summary.isPrivate && !showModeration)) return [];
    return {
      ...summary,
      date,
      paymentInfo: payments.find((payment) => payment.date === date)?.paymentInfo ?? null,
      forProfile: getActingClient(jobPost, editor),
      editor,
      isViewerOwner: isClient,
      note: isClient || !updatedValues.moderationStatus ? note : null, // our team writes to the client
      isNew: false,
    };
  });
}

type Summary = Pick<ChangeLogEntryProps, 'summaryText' | 'isPrivate' | 'displayUpdatedValues'>;

function summarize(updatedValues: UpdatedValues): Summary {
  const step = STATUS_SUMMARIES.get(updatedValues.status?.newValue);
  if (step) return { summaryText: step, isPrivate: false, displayUpdatedValues: {} };
  const decision = MODERATION_SUMMARIES.get(updatedValues.moderationStatus?.newValue);
  if (decision) return { summaryText: decision, isPrivate: true, displayUpdatedValues: {} };
  return {
    summaryText: 'Updated job post',
    isPrivate: false,
    displayUpdatedValues: getDisplayUpdatedValues(updatedValues),
  };
}
