import { getJobPostThing } from '@/domain/jobs/jobPostApi';

/** Names a part of a post that the device keeps until the post has it. */
export const getUnsentField = (jobPostSlug: string, field: string) =>
  `${getJobPostThing(jobPostSlug)}/${field}`;
