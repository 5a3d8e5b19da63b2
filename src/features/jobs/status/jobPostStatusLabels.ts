import type { JobPostStatus } from '@/core/vocabulary/enums';

export const jobPostStatusLabels: Readonly<Record<JobPostStatus, string>> = {
  draft: 'Unfinished Draft',
  open: 'Open',
  applicationsClosed: 'Applications Closed',
  filled: 'Filled',
  canceled: 'Canceled',
};
