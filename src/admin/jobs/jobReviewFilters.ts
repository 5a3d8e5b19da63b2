import type { JobContractModerationStatus, JobContractStatus } from '@/core/vocabulary/enums';
import type { JobPostModerationStatus } from '@/domain/jobs/jobPost';

interface Option<Value> {
  readonly value: Value;
  readonly label: string;
}

export const postModerationOptions: readonly Option<JobPostModerationStatus | null>[] = [
  { value: null, label: 'Any' },
  { value: 'under_review', label: 'Under Review' },
  { value: 'restricted', label: 'Restricted' },
  { value: 'approved', label: 'Approved' },
  { value: 'rejected', label: 'Rejected' },
];

export const contractStatusOptions: readonly Option<JobContractStatus | null>[] = [
  { value: null, label: 'Any (Excludes Draft)' },
  { value: 'draft', label: 'Draft' },
  { value: 'proposed_by_applicant', label: 'Proposed by Applicant' },
  { value: 'offered_by_client', label: 'Offered by Client' },
  { value: 'withdrawn_by_applicant', label: 'Withdrawn by Applicant' },
  { value: 'withdrawn_by_client', label: 'Withdrawn by Client' },
  { value: 'accepted_by_both', label: 'Accepted by Both' },
];

export const contractModerationOptions: readonly Option<JobContractModerationStatus>[] = [
  { value: 'under_review', label: 'Under review' },
  { value: 'approved', label: 'Approved' },
  { value: 'rejected', label: 'Rejected' },
];
