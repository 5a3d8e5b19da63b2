import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { formatCurrencyAmount, USD_SYMBOL } from '@/domain/money/money';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ServiceFeeLineItemProps {
  /** In cents. */
  readonly serviceFee: number;
  /** The fee is charged. */
  readonly apply: boolean;
}

/** Names the fee; where the member need not pay it, a press says so. */
export function ServiceFeeLineItem({ serviceFee, apply }: ServiceFeeLineItemProps) {
  const { colors } = useTheme();
  const [isOpen, , open, close] = useToggleState(false);
  return (
    <>
      <Pressable accessibilityRole="button" disabled={apply} onPress={open} style={styles.label}>
        <Text size={14}>{t('pelgraServiceFee')}</Text>
        <InfoCircleOutlineIcon color={colors.mutedText} size={14} />
      </Pressable>
      {isOpen ? (
        <ContentModal
          footer={
            <View style={styles.footer}>
              <SimpleButton onPress={close} style="outline">
                {t('close')}
              </SimpleButton>
            </View>
          }
          header={
            <SheetTitle size={24} weight={500}>
              {t('pelgraServiceFee')}
            </SheetTitle>
          }
          onClose={close}
        >
          <Text center size={16}>
            {t('youSavedOnThisSubmission', { amountSaved: formatCurrencyAmount(serviceFee, USD_SYMBOL) })}
          </Text>
        </ContentModal>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  footer: { alignSelf: 'center', width: 200, paddingVertical: 20 },
});
