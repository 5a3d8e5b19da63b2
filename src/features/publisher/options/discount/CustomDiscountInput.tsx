import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { dollarsToCents } from '@/domain/money/money';
import { NumberInput } from '@/ui/controls/NumberInput';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface CustomDiscountInputProps {
  readonly percent: string;
  readonly originalPrice: string;
  readonly onChange: (percent: string) => void;
}

export function CustomDiscountInput({ percent, originalPrice, onChange }: CustomDiscountInputProps) {
  const { colors } = useTheme();
  const isGivenAway = percent === '100' && dollarsToCents(originalPrice) > 1000;
  return (
    <SlideIn style={styles.place}>
      <View>
        <NumberInput
          accessibilityLabel={t('customDiscount')}
          className={styles.input}
          error={parseInt(percent, 10) < 10 || isGivenAway}
          hasDecimal
          onChange={onChange}
          placeholder={t('customDiscount')}
          value={percent}
        />
        <View style={styles.sign}>
          <Text color={colors.semiMuted} size={16} weight={500}>
            %
          </Text>
        </View>
      </View>
      {isGivenAway ? (
        <Text color={colors.inlineAlertTextFg} lineHeight={1.3} size={13}>
          {t('freeOptionDiscountWarning')}
        </Text>
      ) : null}
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  place: { gap: 8 },
  input: { paddingRight: 45 },
  sign: {
    position: 'absolute',
    top: 0,
    right: 20,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
