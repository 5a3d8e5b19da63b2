import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { useTheme } from '@/ui/theme/themes';

interface ConfirmButtonsProps {
  /** Says what there is no way back from. */
  readonly label: string;
  readonly isBusy?: boolean;
  readonly onConfirm: () => void;
  readonly onCancel: () => void;
}

export function ConfirmButtons({ label, isBusy = false, onConfirm, onCancel }: ConfirmButtonsProps) {
  const { colors } = useTheme();
  return (
    <EvenlySplitRow spacer={10}>
      <SimpleButton disabled={isBusy} onPress={onCancel} style="outline">
        {t('cancel')}
      </SimpleButton>
      <SimpleButton
        bg={colors.destructiveFg}
        disabled={isBusy}
        loading={isBusy}
        onPress={onConfirm}
        style="filled"
      >
        {label}
      </SimpleButton>
    </EvenlySplitRow>
  );
}
