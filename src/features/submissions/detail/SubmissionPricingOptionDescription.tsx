import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import type { Submission } from '@/domain/submissions/submission';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getOptionLines, getRefundLine } from './optionDescription';

interface SubmissionPricingOptionDescriptionProps {
  readonly pricingOption: PricingOption;
  readonly submission: Submission;
}

/** What was chosen for a submission, and what it cost. */
export function SubmissionPricingOptionDescription({
  pricingOption,
  submission,
}: SubmissionPricingOptionDescriptionProps) {
  const { colors } = useTheme();
  const paid = Number(submission.amountPaid) || 0;
  const lines = [...getOptionLines(pricingOption), getRefundLine(submission)].filter(Boolean);
  return (
    <>
      <Text lineHeight={1.4} size={14} weight={500}>
        {pricingOption.title}
      </Text>
      <Text lineHeight={1.4} size={12}>
        {lines.join('\n')}
      </Text>
      {paid ? (
        <Text color={colors.money} lineHeight={1.4} size={12} weight={500}>
          {`${t('totalPaid')}: $${paid}`}
        </Text>
      ) : null}
    </>
  );
}
