import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Where a search found nobody. */
export function DiscoverNoResults() {
  const { colors } = useTheme();
  return (
    <View style={styles.block}>
      <Text color={colors.mutedText} size={16}>
        {t('noResults')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { height: 200, alignItems: 'center', justifyContent: 'center' },
});
