import { postJobFormWords } from '../postJobFormWords';
import { NoticeStep } from '../steps/NoticeStep';
import type { PostJobStepViewProps } from '../steps/stepProps';

export function SensitiveDisclaimerStep({ onContinue }: PostJobStepViewProps['sensitiveDisclaimer']) {
  return (
    <NoticeStep
      emoji={'\u26a0\ufe0f'}
      onContinue={onContinue}
      text={postJobFormWords.sensitiveIsScreened}
      title={postJobFormWords.importantNote}
    />
  );
}
