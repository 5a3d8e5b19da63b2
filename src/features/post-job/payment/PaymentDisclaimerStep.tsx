import { ContinueButton } from '@/ui/steps/ContinueButton';

import { postJobFormWords } from '../postJobFormWords';
import { NoticeStep } from '../steps/NoticeStep';
import type { PostJobStepViewProps } from '../steps/stepProps';

export function PaymentDisclaimerStep({ onContinue }: PostJobStepViewProps['paymentDisclaimer']) {
  return (
    <NoticeStep
      buttons={<ContinueButton label={postJobFormWords.gotIt} onPress={onContinue} />}
      emoji="🏦"
      text={postJobFormWords.paymentIsYoursText}
      title={postJobFormWords.paymentIsYours}
    />
  );
}
