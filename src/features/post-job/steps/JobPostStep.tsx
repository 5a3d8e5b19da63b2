import type { ReactNode } from 'react';

import type { JobPost } from '@/domain/jobs/jobPost';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { LoadingContent } from '@/ui/theme/LoadingContent';

import type { JobPostFetcher } from './stepProps';

interface JobPostStepProps {
  readonly jobPostFetcher: JobPostFetcher;
  /** The whole step, with its frame. */
  readonly children: (jobPost: JobPost) => ReactNode;
}

/** A step that starts from what the post says already. */
export function JobPostStep({ jobPostFetcher: { req, refresh }, children }: JobPostStepProps) {
  if (req.data) return children(req.data);
  return (
    <StartStepLayout>
      <LoadingContent req={{ ...req, refresh }}>{() => null}</LoadingContent>
    </StartStepLayout>
  );
}
