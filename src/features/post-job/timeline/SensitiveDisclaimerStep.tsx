import { ContinueButton } from '@/ui/steps/ContinueButton';

import { postJobFormWords } from '../postJobFormWords';
import { NoticeStep } from '../steps/NoticeStep';
import type { PostJobStepViewProps } from '../steps/stepProps';

export function SensitiveDisclaimerStep({ onContinue }: PostJobStepViewProps['sensitiveDisclaimer']) {
  return (
    <NoticeStep
      buttons={<ContinueButton label={postJobFormWords.gotIt} onPress={onContinue} />}
      emoji={'\u26a0\ufe0f'}
      text={postJobFormWords.sensitiveIsScreened}
      title={postJobFormWords.importantNote}
    />
  );
}
