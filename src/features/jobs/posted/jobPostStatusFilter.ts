import { t } from '@/core/texts/translations';
import {
  type JobPostClientStatus,
  jobPostClientStatuses,
  type JobPostStatus,
  jobPostStatuses,
} from '@/core/vocabulary/enums';

import { jobPostStatusLabels } from '../status/jobPostStatusLabels';

export function parseJobPostStatus(value: unknown): JobPostStatus | null {
  return jobPostStatuses.find((status) => status === value) ?? null;
}

export function parseJobPostClientStatus(value: unknown): JobPostClientStatus | null {
  return jobPostClientStatuses.find((status) => status === value) ?? null;
}

export function getJobPostStatusOptions(): {
  readonly value: JobPostStatus | null;
  readonly label: string;
}[] {
  return [
    { value: null, label: t('any') },
    ...jobPostStatuses.map((status) => ({ value: status, label: jobPostStatusLabels[status] })),
  ];
}
