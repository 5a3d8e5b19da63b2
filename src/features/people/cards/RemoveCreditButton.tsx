import { t } from '@/core/texts/translations';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { useTheme } from '@/ui/theme/themes';

import { CreditButton } from './CreditButton';

interface RemoveCreditButtonProps {
  /** Whose credit it is. */
  readonly name: string;
  readonly bg: string;
  /** A suggestion is turned down instead. */
  readonly isSuggested?: boolean;
  readonly onRemove: () => void;
}

/** Takes a credit away, at the end of its row. */
export function RemoveCreditButton({ name, bg, isSuggested, onRemove }: RemoveCreditButtonProps) {
  const { colors } = useTheme();
  return (
    <CreditButton
      accessibilityLabel={`${t('removeCredit')}: ${name}`}
      bg={bg}
      borderWidth={isSuggested ? 0 : 1}
      onPress={onRemove}
    >
      <XThinIcon color={colors.fg} size={12} />
    </CreditButton>
  );
}
