import { t } from '@/core/translations';
import { EditIcon } from '@/ui/icons/EditIcon';
import { useTheme } from '@/ui/theme/themes';

import { CreditButton } from './CreditButton';

interface EditCreditButtonProps {
  readonly bg: string;
  readonly onEdit: () => void;
}

/** Opens a credit for changes, at the end of its row. */
export function EditCreditButton({ bg, onEdit }: EditCreditButtonProps) {
  const { colors } = useTheme();
  return (
    <CreditButton accessibilityLabel={t('editCredit')} bg={bg} onPress={onEdit}>
      <EditIcon color={colors.fg} size={14} />
    </CreditButton>
  );
}
