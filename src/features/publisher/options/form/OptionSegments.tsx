import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { RadioSelect } from '@/ui/controls/RadioSelect';
import { SegmentedSelect } from '@/ui/controls/SegmentedSelect';
import { useHasLargeText } from '@/ui/theme/useTextScale';

/** On a narrower phone, the form's long choices only fit in smaller letters. */
const NARROW = 350;

interface Choice {
  readonly value: string | boolean;
  readonly label: string;
}

/** A choice between two things that take several words. In large letters, each gets a line of its own. */
export function OptionSegments<Option extends Choice>(props: ComponentProps<typeof SegmentedSelect<Option>>) {
  const isNarrow = useWindowDimensions().width < NARROW;
  if (useHasLargeText()) return <RadioSelect {...props} radioSize={20} textSize={15} wrapOption />;
  return (
    <SegmentedSelect
      {...props}
      optionClassName={isNarrow ? styles.narrow : styles.segment}
      textSize={isNarrow ? 13 : 14}
    />
  );
}

const styles = StyleSheet.create({ segment: { paddingHorizontal: 12 }, narrow: { paddingHorizontal: 8 } });
