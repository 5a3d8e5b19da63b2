import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { MegaphoneIcon } from '@/ui/icons/MegaphoneIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Says that somebody paid for the place of what follows. */
export function PromotedMarker() {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <MegaphoneIcon color={colors.muted} size={12} />
      <Text color={colors.muted} size={12} weight={500}>
        {t('promoted')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
