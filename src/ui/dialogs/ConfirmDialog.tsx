import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { isThenable } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';

import { DialogContent } from './DialogContent';
import { ShortModal } from './ShortModal';

export interface ConfirmDialogProps {
  readonly title?: ReactNode;
  readonly message?: ReactNode;
  readonly confirmLabel?: string;
  /** Fills the confirm button, for what cannot be undone or stands for a choice. */
  readonly confirmColor?: string;
  readonly cancelLabel?: string;
  /** The confirmed action. The dialog stays busy while it runs; a failure reaches the nearest error boundary. */
  readonly onConfirm?: () => unknown;
  readonly onCancel?: () => void;
}

const doNothing = () => {};

/** Asks the member before something is done. The owner removes it in `onConfirm` and `onCancel`. */
export function ConfirmDialog(props: ConfirmDialogProps) {
  const { confirmColor, onConfirm: act = doNothing, onCancel } = props;
  const title = props.title || t('areYouSure');
  const [isBusy, setIsBusy] = useState(false);
  const [failure, setFailure] = useState<{ readonly error: unknown } | null>(null);
  if (failure) throw failure.error;

  const confirm = async () => {
    try {
      const result = act();
      if (!isThenable(result)) return;
      setIsBusy(true);
      await result;
    } catch (error) {
      setFailure({ error });
    }
  };

  return (
    <ShortModal
      accessibilityLabel={typeof title === 'string' ? title : undefined}
      height="auto"
      onClose={() => onCancel?.()}
      zIndex={2}
    >
      {(close) => (
        <DialogContent message={props.message || t('pleaseConfirm')} title={title}>
          <View style={{ gap: 8 }}>
            <SimpleButton
              bg={confirmColor}
              disabled={isBusy}
              loading={isBusy}
              onPress={() => void confirm()}
              style={confirmColor ? 'filled' : 'primary'}
              textWeight={600}
            >
              {props.confirmLabel ?? t('confirm')}
            </SimpleButton>
            <SimpleButton onPress={close} style="outline">
              {props.cancelLabel ?? t('cancel')}
            </SimpleButton>
          </View>
        </DialogContent>
      )}
    </ShortModal>
  );
}
