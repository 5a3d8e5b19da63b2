import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useAppInsets } from '@/platform/safeArea';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useHasLargeText } from '@/ui/theme/useTextScale';

export interface SelectOptionItem {
  readonly value: unknown;
  readonly label: ReactNode;
  readonly disabled?: boolean;
}

interface SelectOptionListProps<Option extends SelectOptionItem> {
  readonly options: readonly Option[];
  readonly value: unknown;
  /** 2 lays the options out in two columns, unless the letters are large. */
  readonly columns?: number;
  readonly onSelect: (option: Option) => void;
}

interface SelectModalProps<Option extends SelectOptionItem> extends Omit<
  SelectOptionListProps<Option>,
  'onSelect'
> {
  readonly prompt?: ReactNode;
  readonly optionsIntroContent?: ReactNode;
  readonly onChange: (option: Option) => void;
  readonly onClose: () => void;
}

/** Options are the same when their values read the same: 3 and "3". A Form keeps an empty text as null. */
export function getOptionText(value: unknown): string {
  return value === null ? '' : String(value as string | number | boolean | undefined);
}

/** The sheet that lists the options of a select. */
export function SelectModal<Option extends SelectOptionItem>(props: SelectModalProps<Option>) {
  const { prompt, optionsIntroContent, onChange, onClose, ...listProps } = props;
  const { colors } = useTheme();
  const { bottom } = useAppInsets();

  return (
    <ContentModal
      header={
        prompt ? (
          <View style={styles.prompt}>
            {typeof prompt === 'string' ? (
              <Text accessibilityRole="header" center color={colors.semiMuted} size={16}>
                {prompt}
              </Text>
            ) : (
              prompt
            )}
          </View>
        ) : null
      }
      onClose={onClose}
      topPadding={prompt ? 0 : 20} // clear of the sheet's round corners
      topSnapPoint="75%"
    >
      {(dismiss: () => void) => (
        <View style={styles.body}>
          {optionsIntroContent}
          <SelectOptionList
            {...listProps}
            onSelect={(option) => {
              dismiss();
              onChange(option);
            }}
          />
          <View style={{ height: bottom + 20 }} />
        </View>
      )}
    </ContentModal>
  );
}

export function SelectOptionList<Option extends SelectOptionItem>({
  options,
  value,
  columns,
  onSelect,
}: SelectOptionListProps<Option>) {
  const hasLargeText = useHasLargeText();
  const isSplit = columns === 2 && !hasLargeText;
  const half = Math.ceil(options.length / 2);
  const lists = isSplit ? [options.slice(0, half), options.slice(half)] : [options];

  return (
    <View accessibilityRole="radiogroup" style={styles.columns}>
      {lists.map((list, column) => (
        <View key={column} style={styles.column}>
          {list.map((option) => (
            <SelectOption
              key={getOptionText(option.value)}
              onPress={() => onSelect(option)}
              option={option}
              selected={getOptionText(option.value) === getOptionText(value)}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

interface SelectOptionProps {
  readonly option: SelectOptionItem;
  readonly selected: boolean;
  readonly onPress: () => void;
}

export function SelectOption({ option, selected, onPress }: SelectOptionProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={selected}
      disabled={option.disabled}
      onPress={onPress}
      style={styles.option}
    >
      {({ pressed }) => (
        <View
          style={[
            styles.pill,
            pressed && { backgroundColor: colors.panel2 },
            selected && { backgroundColor: colors.invertedBg },
            option.disabled && styles.disabled,
          ]}
        >
          <Text
            color={selected ? colors.invertedFg : colors.fg}
            size={16}
            style={styles.optionLabel}
            weight={selected ? 500 : 400}
          >
            {option.label}
          </Text>
          {selected ? (
            <View style={styles.check}>
              <CheckThinIcon color={colors.invertedFg} size={16} />
            </View>
          ) : null}
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  prompt: { padding: 15 },
  body: { paddingHorizontal: 10 },
  columns: { flexDirection: 'row' },
  column: { flex: 1 },
  option: { minHeight: 44, paddingVertical: 2, alignItems: 'flex-start', justifyContent: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 30,
  },
  disabled: { opacity: 0.4 },
  optionLabel: { flexShrink: 1 },
  check: { marginLeft: 10 },
});
