import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useHasLargeText } from '@/ui/theme/useTextScale';

import type { SubmissionCategory } from '../../submissionCategory';
import { getCallFacts } from './getCallFacts';

const ROOM_FOR_FOUR = 350;

/** The terms of a call at a glance. */
export function CallFacts({ category }: { readonly category: SubmissionCategory }) {
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  const isNarrow = useHasLargeText() || width < ROOM_FOR_FOUR;
  return (
    <View style={styles.facts}>
      {getCallFacts(category).map(({ label, value }) => (
        <View accessible key={label} style={isNarrow ? styles.wideFact : styles.fact}>
          <Text center numberOfLines={1} size={14} weight={600}>
            {value ?? ' '}
          </Text>
          <Text center color={colors.semiMuted} numberOfLines={1} size={12}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  facts: {
    width: '100%',
    maxWidth: 500,
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 12,
    paddingTop: 20,
    paddingHorizontal: 12,
  },
  fact: { width: '25%', gap: 3, paddingHorizontal: 2 },
  wideFact: { width: '50%', gap: 3 },
});
