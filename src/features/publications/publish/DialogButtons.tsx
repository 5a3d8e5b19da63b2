import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';

interface DialogButtonsProps {
  readonly label: string;
  readonly loading: boolean;
  readonly onPress: () => void;
  readonly onCancel: () => void;
}

export function DialogButtons({ label, loading, onPress, onCancel }: DialogButtonsProps) {
  return (
    <EvenlySplitRow spacer={10}>
      <SimpleButton onPress={onCancel} style="outline">
        {t('cancel')}
      </SimpleButton>
      <SimpleButton disabled={loading} loading={loading} onPress={onPress} style="primary" textWeight={600}>
        {label}
      </SimpleButton>
    </EvenlySplitRow>
  );
}
