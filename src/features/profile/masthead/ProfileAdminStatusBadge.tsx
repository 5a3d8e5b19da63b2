import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Tells staff that a profile is locked. It lies over what follows. */
export function ProfileAdminStatusBadge({ profile }: { readonly profile: Pick<Profile, 'admin'> }) {
  const { colors } = useTheme();
  if (!profile.admin?.locked) return null;
  return (
    <View style={styles.place}>
      <View style={[styles.badge, { borderColor: colors.profileRejected, backgroundColor: colors.bg }]}>
        <Text color={colors.profileRejected} size={12} weight={600}>
          {t('locked')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { height: 0, alignItems: 'center', zIndex: 1 },
  badge: { position: 'absolute', top: -15, paddingHorizontal: 8, borderWidth: 1, borderRadius: 4 },
});
