import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { formatJobPaymentText, isPaidJob } from './formatJobPaymentText';
import type { JobPaymentInfo } from './jobPost';

interface JobPaymentTextProps {
  readonly paymentRec: JobPaymentInfo;
  readonly isPaidAmountRequired?: boolean;
  readonly textSize?: number;
}

/** What a job pays, in the colour of money. */
export function JobPaymentText({ paymentRec, isPaidAmountRequired, textSize }: JobPaymentTextProps) {
  const { colors } = useTheme();
  const options = { isPaidAmountRequired };
  const color = isPaidJob(paymentRec, options) ? colors.jobPayment : colors.jobUnpaid;
  return (
    <Text color={color} size={textSize} weight={600}>
      {formatJobPaymentText(paymentRec, options)}
    </Text>
  );
}
