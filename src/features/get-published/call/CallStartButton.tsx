import { t, type TextKey } from '@/core/texts/translations';
import { isCategoryClosed, isCategoryOpen } from '@/domain/calls/callRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { SimpleButton } from '@/ui/controls/SimpleButton';

interface CallStartButtonProps {
  readonly category: SubmissionCategory;
  readonly hasUnfinishedSubmission: boolean;
  /** A submission is being started. */
  readonly startLoading: boolean;
  readonly onStart: () => void;
}

/** The way into a call, or why there is none now. */
export function CallStartButton(props: CallStartButtonProps) {
  const { category, hasUnfinishedSubmission, startLoading, onStart } = props;
  return (
    <SimpleButton
      disabled={!isCategoryOpen(category) || startLoading}
      loading={startLoading}
      onPress={onStart}
      style="primary"
      textWeight={600}
    >
      {t(getLabel(category, hasUnfinishedSubmission))}
    </SimpleButton>
  );
}

function getLabel(call: SubmissionCategory, hasUnfinishedSubmission: boolean): TextKey {
  if (isCategoryClosed(call)) return 'closed';
  if (!isCategoryOpen(call)) return 'opensSoon';
  return hasUnfinishedSubmission ? 'resumeSubmission' : 'startSubmission';
}
