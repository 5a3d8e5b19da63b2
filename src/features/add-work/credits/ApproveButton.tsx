import { t } from '@/core/texts/translations';
import { CreditButton } from '@/features/people/cards/CreditButton';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { useTheme } from '@/ui/theme/themes';

interface ApproveButtonProps {
  /** Whose credit it is. */
  readonly name: string;
  readonly onPress: () => void;
}

/** Accepts a suggested credit, at the end of its row. */
export function ApproveButton({ name, onPress }: ApproveButtonProps) {
  const { colors } = useTheme();
  return (
    <CreditButton
      accessibilityLabel={`${t('approve')}: ${name}`}
      bg={colors.approveButtonBg}
      borderWidth={0}
      onPress={onPress}
    >
      <CheckThickIcon color={colors.defaultButtonFg} size={14} />
    </CreditButton>
  );
}
