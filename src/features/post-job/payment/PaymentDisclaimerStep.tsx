import { postJobFormWords } from '../postJobFormWords';
import { NoticeStep } from '../steps/NoticeStep';
import type { PostJobStepViewProps } from '../steps/stepProps';

export function PaymentDisclaimerStep({ onContinue }: PostJobStepViewProps['paymentDisclaimer']) {
  return (
    <NoticeStep
      emoji="🏦"
      onContinue={onContinue}
      text={postJobFormWords.paymentIsYoursText}
      title={postJobFormWords.paymentIsYours}
    />
  );
}
