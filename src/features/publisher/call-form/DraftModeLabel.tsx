import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Says that nobody else sees the call yet. */
export function DraftModeLabel() {
  const { colors } = useTheme();
  return (
    <View style={[styles.panel, { backgroundColor: colors.panel1 }]}>
      <Text color={colors.warningBg} size={15} weight={600}>
        {t('draft')}
      </Text>
      <Text color={colors.semiMuted} lineHeight={1.4}>
        {t('draftModeDesc')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ panel: { gap: 6, padding: 16, borderRadius: 10 } });
