import { type ReactNode, useState } from 'react';

import { wait } from '@/core/wait';
import type { Submission } from '@/domain/submissions/submission';

import { SubmitPricingOptionsModal } from './SubmitPricingOptionsModal';

/** The chosen option stays in sight for a moment, and the picker until the editor covers it. */
const CHOICE_SHOWS_MS = 400;
export const SCREEN_OPENS_MS = 1000;

interface OptionQuestionOptions {
  readonly showOwnerInfo: boolean;
  readonly onAnswered: (submission: Submission, buttonUsed: string | null) => void;
  /** The member turned back. */
  readonly onCancel: () => void;
}

interface Question {
  readonly submission: Submission;
  readonly buttonUsed: string | null;
  readonly isAnswered?: boolean;
}

interface OptionQuestion {
  readonly askOption: (question: Question) => void;
  readonly optionModal: ReactNode;
}

/** Asks which of a call's options a submission takes; one that goes on shows what it took before. */
export function useOptionQuestion({
  showOwnerInfo,
  onAnswered,
  onCancel,
}: OptionQuestionOptions): OptionQuestion {
  const [question, setQuestion] = useState<Question | null>(null);

  async function takeOption({ submission, buttonUsed }: Question, save: Promise<unknown>) {
    setQuestion({ submission, buttonUsed, isAnswered: true });
    await save.catch((error: unknown) => console.warn('Unable to update submission option', error));
    await wait(CHOICE_SHOWS_MS);
    onAnswered(submission, buttonUsed);
    await wait(SCREEN_OPENS_MS);
    setQuestion(null);
  }

  return {
    askOption: setQuestion,
    optionModal: question ? (
      <SubmitPricingOptionsModal
        initialSelectedPricingOption={question.submission.pricingOption}
        onChangeSelectedPricingOption={(_option, _isProOption, save) => void takeOption(question, save)}
        onClose={() => {
          setQuestion(null);
          if (!question.isAnswered) onCancel();
        }}
        showOwnerInfo={showOwnerInfo}
        submission={question.submission}
      />
    ) : null,
  };
}
