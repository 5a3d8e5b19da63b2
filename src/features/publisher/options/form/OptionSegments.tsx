import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { RadioSelect } from '@/ui/controls/RadioSelect';
import { SegmentedSelect } from '@/ui/controls/SegmentedSelect';
import { useHasLargeText, useIsNarrow } from '@/ui/theme/useTextScale';

interface Choice {
  readonly value: string | boolean;
  readonly label: string;
}

/** A choice between two things that take several words. In large letters, each gets a line of its own. */
export function OptionSegments<Option extends Choice>(props: ComponentProps<typeof SegmentedSelect<Option>>) {
  const isNarrow = useIsNarrow(); // the form's long choices only fit in smaller letters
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
