import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { WebsiteTemplateSettings } from '@/domain/websites/websiteTemplateSettings';

import { findSelectedOption, type WebsiteCustomizerOption } from './customizerOptions';

interface WebsiteCustomizerOptionListProps {
  /** What is chosen here, for a screen reader. */
  readonly label: string;
  readonly options: readonly WebsiteCustomizerOption[];
  readonly templateSettings: WebsiteTemplateSettings;
  readonly render: (option: WebsiteCustomizerOption, selected: boolean) => ReactNode;
  readonly onSelectOption: (option: WebsiteCustomizerOption) => void;
}

/** Choices in one row. */
export function WebsiteCustomizerOptionList(props: WebsiteCustomizerOptionListProps) {
  const { label, options, templateSettings, render, onSelectOption } = props;
  const selected = findSelectedOption(options, templateSettings);
  return (
    <View accessibilityLabel={label} accessibilityRole="radiogroup" style={styles.row}>
      {options.map((option) => (
        <Pressable
          accessibilityLabel={option.label}
          accessibilityRole="radio"
          aria-checked={option === selected}
          hitSlop={6}
          key={option.label}
          onPress={() => onSelectOption(option)}
        >
          {render(option, option === selected)}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    rowGap: 12,
  },
});
