import type { ReactNode } from 'react';
import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { type ButtonStyle, SimpleButton } from '@/ui/controls/SimpleButton';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { useHasLargeText } from '@/ui/theme/useTextScale';

import { DialogContent } from './DialogContent';
import { ShortModal } from './ShortModal';

/** Longer labels don't fit side by side. */
const LONGEST_ROW_LABEL = 10;

/** Which button closed the dialog; `null` when it was closed in another way. */
export type AlertResult = 'primary' | 'secondary' | null;

export interface AlertDialogProps {
  readonly title?: ReactNode;
  readonly message?: ReactNode;
  readonly buttonLabel?: string;
  readonly buttonStyle?: ButtonStyle;
  readonly secondaryButtonLabel?: string;
  readonly onDone?: (result: AlertResult) => void;
}

/** Tells the member something. The owner removes it in `onDone`. */
export function AlertDialog(props: AlertDialogProps) {
  const {
    title,
    message,
    buttonLabel = t('ok'),
    buttonStyle = 'primary',
    secondaryButtonLabel,
    onDone,
  } = props;
  const hasLargeText = useHasLargeText();
  const isStacked =
    hasLargeText ||
    [buttonLabel, secondaryButtonLabel ?? ''].some((label) => label.length > LONGEST_ROW_LABEL);

  const primary = (
    <SimpleButton onPress={() => onDone?.('primary')} style={buttonStyle} textWeight={600}>
      {buttonLabel}
    </SimpleButton>
  );
  const secondary = secondaryButtonLabel ? (
    <SimpleButton onPress={() => onDone?.('secondary')} style="outline">
      {secondaryButtonLabel}
    </SimpleButton>
  ) : null;

  return (
    <ShortModal
      accessibilityLabel={typeof title === 'string' ? title : undefined}
      height="auto"
      onClose={() => onDone?.(null)}
      zIndex={2}
    >
      <DialogContent message={message} title={title}>
        {isStacked ? (
          <View style={{ gap: 8 }}>
            {primary}
            {secondary}
          </View>
        ) : (
          <EvenlySplitRow>
            {secondary}
            {primary}
          </EvenlySplitRow>
        )}
      </DialogContent>
    </ShortModal>
  );
}
