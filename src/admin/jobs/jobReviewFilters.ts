import { t } from '@/core/texts/translations';
import type { JobContractModerationStatus, JobContractStatus } from '@/core/vocabulary/enums';
import type { JobPostModerationStatus } from '@/domain/jobs/jobPost';

interface Option<Value> {
  readonly value: Value;
  readonly label: string;
}

export const postModerationOptions: readonly Option<JobPostModerationStatus | null>[] = [
  { value: null, label: t('any') },
  { value: 'under_review', label: t('underReview') },
  { value: 'restricted', label: t('restricted') },
  { value: 'approved', label: t('approved') },
  { value: 'rejected', label: t('rejected') },
];

export const contractStatusOptions: readonly Option<JobContractStatus | null>[] = [
  { value: null, label: t('anyExcludesDraft') },
  { value: 'draft', label: t('draft') },
  { value: 'proposed_by_applicant', label: t('proposedByApplicant') },
  { value: 'offered_by_client', label: t('offeredByClient') },
  { value: 'withdrawn_by_applicant', label: t('withdrawnByApplicant') },
  { value: 'withdrawn_by_client', label: t('withdrawnByClient') },
  { value: 'accepted_by_both', label: t('acceptedByBoth') },
];

export const contractModerationOptions: readonly Option<JobContractModerationStatus>[] = [
  { value: 'under_review', label: t('applicationUnderReview') },
  { value: 'approved', label: t('approved') },
  { value: 'rejected', label: t('rejected') },
];
