import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { WardrobeIcon } from '@/ui/icons/WardrobeIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** What was worn, and by whom it was made. */
export function WardrobeCredits({ text }: { readonly text: string | null }) {
  const { colors } = useTheme();
  if (!text) return null;
  return (
    <View style={styles.row}>
      <View style={[styles.icon, { backgroundColor: colors.panel2 }]}>
        <WardrobeIcon color={colors.fg} size={22} />
      </View>
      <View style={styles.texts}>
        <Text size={14} weight={500}>
          {t('wardrobeCredits')}
        </Text>
        <Text color={colors.muted} lineHeight={1.3} size={12}>
          {text}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 15, paddingVertical: 10 },
  icon: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 2 },
});
