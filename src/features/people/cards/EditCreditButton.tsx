import { t } from '@/core/texts/translations';
import { EditIcon } from '@/ui/icons/EditIcon';
import { useTheme } from '@/ui/theme/themes';

import { CreditButton } from './CreditButton';

interface EditCreditButtonProps {
  /** Whose credit it is. */
  readonly name: string;
  readonly bg: string;
  readonly onEdit: () => void;
}

/** Opens a credit for changes, at the end of its row. */
export function EditCreditButton({ name, bg, onEdit }: EditCreditButtonProps) {
  const { colors } = useTheme();
  return (
    <CreditButton accessibilityLabel={`${t('editCredit')}: ${name}`} bg={bg} onPress={onEdit}>
      <EditIcon color={colors.fg} size={14} />
    </CreditButton>
  );
}
