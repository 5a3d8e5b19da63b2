import { formatJobPaymentText } from '@/domain/jobs/formatJobPaymentText';
import { jobPaymentInfoEquals } from '@/domain/jobs/jobPaymentInfo';
import type { JobPaymentInfo } from '@/domain/jobs/jobPost';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ChangeLogPaymentProps {
  readonly payment: JobPaymentInfo;
  readonly previous: JobPaymentInfo | null;
}

/** What is paid from then on, and what it was before. */
export function ChangeLogPayment({ payment, previous }: ChangeLogPaymentProps) {
  const { colors } = useTheme();
  const hasChanged = !previous || !jobPaymentInfoEquals(payment, previous);
  const newColor = payment.isPaid ? colors.jobPayment : colors.jobUnpaid;
  return (
    <Text color={hasChanged ? newColor : colors.semiMuted} size={14} weight={500}>
      {formatJobPaymentText(payment)}
      {hasChanged && previous ? '  ' : null}
      {hasChanged && previous ? (
        <Text color={colors.mutedText} textDecoration="line-through" weight={400}>
          {formatJobPaymentText(previous)}
        </Text>
      ) : null}
    </Text>
  );
}
