import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useHasLargeText } from '@/ui/theme/useTextScale';

import { completeDate, type DateParts, type DateText, getDateParts, normalizeDate } from './dateText';
import { ErrorOutline } from './ErrorOutline';
import { useFieldLabel } from './fieldLabel';
import { useInputAccessibility } from './inputAccessibility';
import { SelectBox } from './SelectBox';
import type { SelectOptionItem } from './SelectModal';
import { useBoundInput } from './useBoundInput';

interface DateSelectInputProps {
  readonly defaultValue?: unknown;
  readonly value?: unknown;
  readonly onValueChange?: (date: DateText | null) => void;
  readonly allowEmpty?: boolean;
  /** A year, or a text with a number of years from this one: "-5". */
  readonly startYear?: number | string;
  readonly endYear?: number | string;
  readonly error?: unknown;
  readonly inputRef?: Ref<View>;
}

interface DateSelectProps extends Omit<DateSelectInputProps, 'onValueChange'> {
  /** Binds the date to the Form around it. */
  readonly name?: string | null;
  /** Takes the date over: the Form is not told. */
  readonly onChange?: (date: DateText | null) => void;
}

/** A day of the calendar, as a field of a Form. */
export function DateSelect(props: DateSelectProps) {
  const { defaultValue, error, inputRef, onChange } = useBoundInput(props);
  return (
    <DateSelectInput
      {...props}
      defaultValue={defaultValue}
      error={error}
      inputRef={inputRef}
      onValueChange={onChange}
    />
  );
}

/** A month, a day and a year to choose. What they show is what is reported. */
export function DateSelectInput(props: DateSelectInputProps) {
  const { value, defaultValue, onValueChange, allowEmpty = false, error, inputRef } = props;
  const [date, setDate] = useState(
    () => normalizeDate(value || defaultValue) ?? (allowEmpty ? null : normalizeDate(new Date())),
  );
  const outsideDate = normalizeDate(value);
  const [takenDate, setTakenDate] = useState(outsideDate);
  const accessibility = useInputAccessibility(error);
  const hasLargeText = useHasLargeText();
  const label = useFieldLabel();

  if (outsideDate !== takenDate) {
    setTakenDate(outsideDate);
    if (outsideDate) setDate(outsideDate);
  }

  const parts = getDateParts(date);
  const emptyOption = allowEmpty ? [{ value: '', label: t('none') }] : [];
  const changePart = (part: keyof DateParts) => (option: SelectOptionItem) => {
    const next = typeof option.value === 'number' ? completeDate({ ...parts, [part]: option.value }) : null;
    setDate(next);
    onValueChange?.(next);
  };

  const selects = [
    {
      part: 'month',
      prompt: t('selectMonth'),
      options: monthOptions,
      style: hasLargeText ? styles.wholeRow : styles.month,
    },
    { part: 'day', prompt: t('selectDay'), options: dayOptions, style: styles.day },
    {
      part: 'year',
      prompt: t('selectYear'),
      options: getYearOptions(props, parts.year),
      style: styles.year,
    },
  ] as const;

  return (
    <View {...accessibility} ref={inputRef} role="group" style={styles.row}>
      {selects.map(({ part, prompt, options, style }) => (
        <View key={part} style={style}>
          <SelectBox
            accessibilityLabel={label ? `${label}: ${prompt}` : prompt}
            className={styles.box}
            dropdownArrowStyle={styles.arrow}
            onSelect={changePart(part)}
            options={[...emptyOption, ...options]}
            prompt={prompt}
            shown={options.find((option) => option.value === parts[part])}
            value={parts[part] ?? ''}
          />
        </View>
      ))}
      {error ? <ErrorOutline error={error} /> : null}
    </View>
  );
}

const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];
const monthOptions = MONTHS.map((label, index) => ({ value: index + 1, label }));
const dayOptions = getNumberOptions(1, 31);

function getYearOptions({ startYear, endYear }: DateSelectInputProps, shownYear: number | undefined) {
  const thisYear = new Date().getFullYear();
  const options = getNumberOptions(getYear(startYear, thisYear), getYear(endYear, thisYear + 10));
  const isOffered = !shownYear || options.some(({ value }) => value === shownYear);
  return isOffered ? options : [...options, ...getNumberOptions(shownYear, shownYear)];
}

function getYear(year: number | string | undefined, fallback: number): number {
  if (typeof year === 'string') return new Date().getFullYear() + (Number.parseInt(year, 10) || 0);
  return year || fallback;
}

function getNumberOptions(first: number, last: number) {
  const numbers = Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => first + index);
  return numbers.map((value) => ({ value, label: String(value) }));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  wholeRow: { width: '100%' },
  // Room for "September" and for all four digits, also on a narrow phone.
  month: { flexGrow: 1, flexBasis: 130 },
  day: { flexGrow: 1, flexBasis: 60 },
  year: { flexGrow: 1, flexBasis: 78 },
  box: { paddingLeft: 10, paddingRight: 2 },
  arrow: { paddingRight: 6 },
});
