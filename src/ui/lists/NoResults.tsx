import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface NoResultsProps {
  readonly text?: string;
  /** What helps. */
  readonly hint?: string;
}

/** Where a search, or a list of what the member chose, has nothing to show. */
export function NoResults({ text = t('noResults'), hint }: NoResultsProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.block}>
      <Text center color={colors.mutedText} size={16}>
        {text}
      </Text>
      {hint ? (
        <Text center color={colors.mutedText} size={14}>
          {hint}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { minHeight: 200, alignItems: 'center', justifyContent: 'center', gap: 6, paddingHorizontal: 30 },
});
