import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { InputProps } from '@/ui/controls/Input';
import { NumberInput } from '@/ui/controls/NumberInput';
import { SegmentedSelect } from '@/ui/controls/SegmentedSelect';

import { getHours, readTimeframe, type Timeframe, type TimeUnit } from './timeframe';

interface TimeframeInputProps extends Pick<InputProps, 'name' | 'inputRef' | 'error'> {
  /** In hours. */
  readonly defaultValue?: unknown;
  /** Told of the hours; not a number while the field is empty. */
  readonly onChange: (hours: number) => void;
}

/** How long something takes, in hours or days. */
export function TimeframeInput({ defaultValue, onChange, error, ...inputProps }: TimeframeInputProps) {
  const [timeframe, setTimeframe] = useState(() => readTimeframe(defaultValue));
  const [takenDefault, setTakenDefault] = useState(defaultValue);
  if (!Object.is(takenDefault, defaultValue)) {
    setTakenDefault(defaultValue);
    setTimeframe(readTimeframe(defaultValue));
  }

  const change = (next: Timeframe) => {
    setTimeframe(next);
    onChange(getHours(next));
  };
  /** The number stays and counts the new unit. */
  const changeUnit = (unit: TimeUnit) => {
    if (unit === timeframe.unit) return;
    if (timeframe.text) change({ ...timeframe, unit });
    else setTimeframe({ ...timeframe, unit });
  };
  const units = [
    { value: 'hours', label: t('hours') },
    { value: 'days', label: t('daysUnit') },
  ] as const;

  return (
    <View style={styles.row}>
      <View style={styles.number}>
        <NumberInput
          {...inputProps}
          defaultValue=""
          error={error || getHours(timeframe) === 0}
          hasDecimal
          onChange={(text) => change({ ...timeframe, text })}
          placeholder={t(timeframe.unit === 'days' ? 'daysUnit' : 'hours').toLowerCase()}
          value={timeframe.text}
        />
      </View>
      <SegmentedSelect onChange={changeUnit} options={units} value={timeframe.unit} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  number: { flex: 1, maxWidth: 160 },
});
