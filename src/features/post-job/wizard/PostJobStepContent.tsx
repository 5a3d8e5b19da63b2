import type { ComponentType } from 'react';

import type { LoggedInSession } from '@/core/session/session';
import { PreloadContentCategorySuggestions } from '@/features/photos/genres/useContentCategoryFollowSuggestions';

import { SelectSpecialtyStep } from '../opening/SelectSpecialtyStep';
import { type Move, postJobMoves, type Situation } from '../postJobMoves';
import { postJobStepViews } from '../postJobStepViews';
import type { AskingStep, JobPostFetcher } from '../steps/stepProps';
import { usePostJobAnswers } from './usePostJobAnswers';

interface PostJobStepContentProps {
  readonly step: AskingStep;
  readonly account: LoggedInSession;
  readonly editorSession: LoggedInSession;
  readonly jobPostSlug: string | null;
  readonly jobPostFetcher: JobPostFetcher;
  readonly refreshAccount: () => Promise<void>;
}

/** One question or notice, and what its answer leads to. */
export function PostJobStepContent(props: PostJobStepContentProps) {
  const { step, jobPostSlug, refreshAccount, ...shared } = props;
  const { account, jobPostFetcher } = shared;
  const post = jobPostFetcher.req.data;
  const answers = usePostJobAnswers({ account, jobPostFetcher, jobPostSlug, refreshAccount });
  const common = { ...shared, loading: answers.isBusy };

  if (step === 'selectSpecialty') {
    return (
      <SelectSpecialtyStep
        {...common}
        jobPostSlug={jobPostSlug}
        onSelectSpecialty={(name) => void answers.selectSpecialty(name)}
        specialty={post?.specialtyName ?? null}
      />
    );
  }

  const moves: Readonly<Record<string, unknown>> = postJobMoves[step];
  const callbacks = Object.entries(moves).map(([name, move]) => {
    const getMove = move as (situation: Situation, ...answer: readonly unknown[]) => Move;
    return [name, (...answer: readonly unknown[]) => answers.follow(getMove({ post, account }, ...answer))];
  });
  const StepView = postJobStepViews[step]() as ComponentType<object>;
  return (
    <>
      <StepView {...common} {...Object.fromEntries(callbacks)} initialIsDirty />
      {step === 'sensitive' ? (
        <PreloadContentCategorySuggestions forProfileSlug={account.profile.slug} />
      ) : null}
    </>
  );
}
