import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export function GetPublishedNoResults() {
  const { colors } = useTheme();
  return (
    <View style={styles.panel}>
      <Text center color={colors.muted} size={16}>
        {t('noResults')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ panel: { height: 200, justifyContent: 'center' } });
