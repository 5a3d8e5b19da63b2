import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getFirstName } from '@/domain/profile/profileNames';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Asks members to welcome somebody whose profile is not reviewed yet. */
export function NewMemberStatus({ profile }: { readonly profile: Pick<Profile, 'fullName'> }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.card, { borderColor: colors.divider }]}>
      <Text aria-hidden size={24}>
        👋
      </Text>
      <View style={styles.words}>
        <Text lineHeight={1.3} size={16} weight={600}>
          {t('newMemberAwaitingReview', { name: getFirstName(profile.fullName) })}
        </Text>
        <Text color={colors.semiMuted} lineHeight={1.3}>
          {t('loveTheirWork')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    padding: 15,
    borderWidth: 1,
    borderRadius: 10,
  },
  words: { flex: 1, gap: 4 },
});
