import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Stands over the button that accepts. */
export function InvitationLabel({ isWide }: { readonly isWide: boolean }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.place, isWide && styles.wide]}>
      <View style={[styles.tag, { backgroundColor: colors.panel2 }]}>
        <Text center color={colors.slightlyMuted} size={12} weight={500}>
          {t('invitedYouToConnect')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: '50%', alignItems: 'center', paddingBottom: 5 },
  wide: { width: '100%' },
  tag: { paddingVertical: 2, paddingHorizontal: 6, borderRadius: 4 },
});
