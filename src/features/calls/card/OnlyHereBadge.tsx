import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { PelgraBurst } from '@/ui/icons/PelgraBurst';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

/** Marks a publisher that takes submissions nowhere else. */
export function OnlyHereBadge() {
  return (
    <View
      accessible
      accessibilityLabel={t('submissionsAcceptedOnlyOnPelgra')}
      accessibilityRole="image"
      style={styles.badge}
    >
      <Text color={darkColors.fg} size={8} weight={600}>
        ONLY
      </Text>
      <PelgraBurst color={darkColors.fg} height={10} width={10} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 8,
    right: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    pointerEvents: 'none',
  },
});
