import { toTitleCase } from '@/core/texts/strings';
import { getCleanName } from '@/domain/profile/profileNames';
import { Text, type TextStyleProps } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { ListedSubmission } from './list/listedSubmission';

interface SubmissionCallLineProps extends TextStyleProps {
  readonly submission: Pick<ListedSubmission, 'amountPaid' | 'category'>;
}

/** What was paid, and for which call: "$25.00 · Vela · Print Magazine · Summer". */
export function SubmissionCallLine({ submission, ...textProps }: SubmissionCallLineProps) {
  const { colors } = useTheme();
  const { amountPaid, category } = submission;
  const { owner, medium, title } = category;
  const ownerName = getCleanName(owner.fullName, owner.defaultSpecialtyName);
  return (
    <Text numberOfLines={1} size={12} {...textProps}>
      {parseFloat(amountPaid) ? <Text color={colors.money}>{`$${amountPaid} · `}</Text> : null}
      {[ownerName, toTitleCase(medium), title].join(' · ')}
    </Text>
  );
}
