import { formatJobPaymentText } from '@/domain/jobs/formatJobPaymentText';
import type { JobPostChangeLog } from '@/domain/jobs/jobPost';

import type { ChangeLogEntryProps } from './changeLogEntry';
import { getJobContractChangeLogEntryProps, type JobContractHistory } from './jobContractChangeLogEntries';
import { getJobPostChangeLogEntryProps } from './jobPostChangeLogEntries';

/** What happened to a contract, and to its post meanwhile: the newest first, with marks on what the viewer missed. */
export function combineChangeLogEntries(
  history: JobContractHistory,
  postChangeLogs: readonly JobPostChangeLog[],
): ChangeLogEntryProps[] {
  const { contract, jobPost, isClient } = history;
  const { dateCreated, dateFinalized, dateClientLastViewed, dateApplicantLastViewed } = contract;
  const lastViewed = isClient ? dateClientLastViewed : dateApplicantLastViewed;
  const postEntries = getJobPostChangeLogEntryProps({
    jobPost,
    changeLogs: postChangeLogs,
    minDate: dateCreated,
    maxDate: dateFinalized,
    isClient,
    showModerationUpdates: false,
  });

  const entries = [...tellPaymentsAsChanges(postEntries), ...getJobContractChangeLogEntryProps(history)];
  return sortNewestFirst(entries).map((entry) => ({
    ...entry,
    isNew: !entry.isViewerOwner && (!lastViewed || entry.date > lastViewed),
  }));
}

/** Entries come oldest first, so of two in the same moment the later listed is the newer. */
export function sortNewestFirst(entries: readonly ChangeLogEntryProps[]): ChangeLogEntryProps[] {
  return [...entries].reverse().sort((a, b) => b.date - a.date);
}

/** Between the bids of a contract, what the post pays is one value among others. */
function tellPaymentsAsChanges(entries: readonly ChangeLogEntryProps[]): ChangeLogEntryProps[] {
  let oldValue: string | null = null;
  return entries.map((entry) => {
    if (!entry.paymentInfo) return entry;
    const compensation = { oldValue, newValue: formatJobPaymentText(entry.paymentInfo) };
    oldValue = compensation.newValue;
    const displayUpdatedValues = { ...entry.displayUpdatedValues, Compensation: compensation };
    return { ...entry, paymentInfo: null, displayUpdatedValues };
  });
}
