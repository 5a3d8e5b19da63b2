import type { TextKey } from '@/core/texts/translations';
import type { JobBidHistoryEntry } from '@/domain/jobs/jobPaymentHistory';
import { jobPaymentInfoEquals } from '@/domain/jobs/jobPaymentInfo';
import type { JobPaymentInfo } from '@/domain/jobs/jobPost';

/** Whose bid it is, as one of the two sides says it. */
export function getBidLabel(
  { paymentInfo, isApplicant }: Pick<JobBidHistoryEntry, 'paymentInfo' | 'isApplicant'>,
  budget: JobPaymentInfo,
  { isClient, isCurrent }: { readonly isClient: boolean; readonly isCurrent: boolean },
): TextKey {
  if (jobPaymentInfoEquals(paymentInfo, budget)) return isClient ? 'yourBudgetLabel' : 'clientsBudgetLabel';
  if (isApplicant) {
    if (isClient) return isCurrent ? 'applicantsOffer' : 'applicantsPreviousOffer';
    return isCurrent ? 'yourProposal' : 'yourPreviousProposal';
  }
  if (isClient) return isCurrent ? 'yourOffer' : 'yourPreviousOffer';
  return isCurrent ? 'clientsOffer' : 'clientsPreviousOffer';
}
