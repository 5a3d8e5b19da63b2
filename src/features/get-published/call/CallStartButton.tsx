import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { getCallObstacle } from '@/domain/calls/callRules';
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
  const obstacle = useAsTimePasses(() => getCallObstacle(category));
  return (
    <SimpleButton
      disabled={obstacle !== null || startLoading}
      loading={startLoading}
      onPress={onStart}
      style="primary"
      textWeight={600}
    >
      {t(obstacle ?? (hasUnfinishedSubmission ? 'resumeSubmission' : 'startSubmission'))}
    </SimpleButton>
  );
}
