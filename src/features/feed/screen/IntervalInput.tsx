import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Input } from '@/ui/controls/Input';
import { Select } from '@/ui/controls/Select';

const HOUR = 3600;
const SECONDS = { hours: HOUR, days: 24 * HOUR } as const;

type Unit = keyof typeof SECONDS;

const UNIT_OPTIONS: readonly { readonly value: Unit; readonly label: string }[] = [
  { value: 'hours', label: t('hours') },
  { value: 'days', label: t('daysLabel') },
];

interface IntervalInputProps {
  readonly name: string;
  /** Seconds. */
  readonly defaultValue: unknown;
  readonly onChange: (seconds: number) => void;
}

/** A length of time as a number of hours or days. */
export function IntervalInput({ name, defaultValue, onChange }: IntervalInputProps) {
  const [interval, setInterval] = useState(() => readInterval(defaultValue));
  const change = (next: { readonly count: number; readonly unit: Unit }) => {
    setInterval(next);
    onChange(next.count * SECONDS[next.unit]);
  };

  return (
    <View style={styles.row}>
      <View style={styles.count}>
        <Input
          defaultValue={interval.count}
          onChange={(text) => change({ ...interval, count: Number(text) || 0 })}
          testID={`${name}-count`}
          type="number"
        />
      </View>
      <View style={styles.unit}>
        <Select
          defaultValue={interval.unit}
          onChange={(unit) => change({ ...interval, unit })}
          options={UNIT_OPTIONS}
        />
      </View>
    </View>
  );
}

/** Whole days are told in days. */
export function readInterval(value: unknown): { readonly count: number; readonly unit: Unit } {
  const seconds = Number(value) || 0;
  const unit = seconds % SECONDS.days === 0 ? 'days' : 'hours';
  return { count: seconds / SECONDS[unit], unit };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  count: { flex: 1 },
  unit: { width: 120 },
});
