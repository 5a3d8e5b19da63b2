import type { ComponentType } from 'react';

import type { JobPost } from '@/domain/jobs/jobPost';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import type { JobPostFetcher } from './stepProps';

/** For a step that starts from what the post says already: until that is there, its frame is empty. */
export function withJobPost<TProps extends { readonly jobPostFetcher: JobPostFetcher }>(
  Step: ComponentType<TProps & { readonly jobPost: JobPost }>,
) {
  function StepWithJobPost(props: TProps) {
    const { req, refresh } = props.jobPostFetcher;
    if (req.data) return <Step {...props} jobPost={req.data} />;
    return (
      <StartStepLayout>
        <LoadingContent req={{ ...req, refresh }}>{() => null}</LoadingContent>
      </StartStepLayout>
    );
  }
  return StepWithJobPost;
}
