import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getCurrencyCodeOptions } from '@/domain/money/money';
import { Input } from '@/ui/controls/Input';
import { Select } from '@/ui/controls/Select';
import { useTheme } from '@/ui/theme/themes';
import { useTextScale } from '@/ui/theme/useTextScale';

interface CurrencyCodeAndAmountInputProps {
  readonly currencyCode: string;
  /** What the field starts with; it keeps what is typed. */
  readonly initialCurrencyAmount: string;
  readonly autoFocus?: boolean;
  readonly onChangeCurrencyCode: (code: string) => void;
  readonly onChangeCurrencyAmount: (amount: string) => void;
  readonly onSubmitEditing?: () => void;
}

/** An amount of money, in a currency to choose. */
export function CurrencyCodeAndAmountInput(props: CurrencyCodeAndAmountInputProps) {
  const { currencyCode, initialCurrencyAmount, autoFocus, onSubmitEditing } = props;
  const { colors } = useTheme();
  const currencyWidth = 104 * useTextScale();
  return (
    <View style={[styles.box, { borderColor: colors.darkDivider }]}>
      <View style={[styles.currency, { width: currencyWidth, borderColor: colors.darkDivider }]}>
        <Select
          accessibilityLabel={t('currency')}
          className={[styles.select, { backgroundColor: colors.panel0 }]}
          defaultValue={currencyCode}
          dropdownArrowStyle={styles.arrow}
          key={currencyCode}
          onChange={props.onChangeCurrencyCode}
          options={getCurrencyCodeOptions()}
        />
      </View>
      <View style={styles.amount}>
        <Input
          accessibilityLabel={t('amount')}
          autoFocus={autoFocus}
          className={[styles.input, { backgroundColor: colors.bg }]}
          defaultValue={initialCurrencyAmount}
          onChange={props.onChangeCurrencyAmount}
          onSubmitEditing={() => onSubmitEditing?.()}
          placeholder="0.00"
          type="number"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 48, flexDirection: 'row', borderWidth: 1, borderRadius: 10, overflow: 'hidden' },
  currency: { borderRightWidth: 1 },
  select: { height: 46, paddingLeft: 12, paddingRight: 0, borderWidth: 0, borderRadius: 0 },
  arrow: { paddingRight: 8 },
  amount: { flex: 1 },
  input: { height: 46, paddingHorizontal: 12, borderWidth: 0, borderRadius: 0 },
});
