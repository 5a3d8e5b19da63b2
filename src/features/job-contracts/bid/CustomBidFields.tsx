import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { parseJobRateType } from '@/domain/jobs/jobPaymentInfo';
import { CurrencyCodeAndAmountInput } from '@/features/jobs/inputs/CurrencyCodeAndAmountInput';
import { Select } from '@/ui/controls/Select';
import { useIsTight } from '@/ui/theme/useTextScale';

import type { CustomBid } from './customBid';

const getRateOptions = () => [
  { value: 'hourly', label: t('ratePerHour') },
  { value: 'daily', label: t('ratePerDay') },
  { value: 'fixed', label: t('rateFixed') },
];

interface CustomBidFieldsProps {
  readonly bid: CustomBid;
  readonly autoFocus?: boolean;
  readonly onChange: (changes: Partial<CustomBid>) => void;
  readonly onSubmitEditing?: () => void;
}

/** A sum, and what it is paid for. */
export function CustomBidFields({ bid, autoFocus, onChange, onSubmitEditing }: CustomBidFieldsProps) {
  const isTight = useIsTight(); // a long sum has no room beside the rate
  return (
    <View style={isTight ? styles.lines : styles.row}>
      <View style={isTight ? null : styles.amount}>
        <CurrencyCodeAndAmountInput
          autoFocus={autoFocus}
          currencyCode={bid.currencyCode}
          initialCurrencyAmount={bid.amount}
          onChangeCurrencyAmount={(amount) => onChange({ amount })}
          onChangeCurrencyCode={(currencyCode) => onChange({ currencyCode })}
          onSubmitEditing={onSubmitEditing}
        />
      </View>
      <View style={isTight ? null : styles.rate}>
        <Select
          accessibilityLabel={t('rate')}
          className={styles.select}
          defaultValue={bid.rateType}
          dropdownArrowStyle={styles.arrow}
          onChange={(value) => onChange({ rateType: parseJobRateType(value) ?? bid.rateType })}
          options={getRateOptions()}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 6 },
  row: { flexDirection: 'row', gap: 6 },
  amount: { flex: 1 },
  rate: { width: 114 },
  select: { paddingLeft: 12, paddingRight: 0 },
  arrow: { paddingRight: 10 },
});
