import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { FoundingMemberIcon } from '@/ui/icons/FoundingMemberIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ProfileFoundingMemberInfoModal } from '../masthead/ProfileFoundingMemberInfoModal';

/** Honours an organisation of the first hour; a press says why. */
export function FoundingMemberPill({ profileLevel }: Pick<Profile, 'profileLevel'>) {
  const { colors } = useTheme();
  const [isExplaining, setIsExplaining] = useState(false);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        onPress={() => setIsExplaining(true)}
        style={({ pressed }) => [styles.pill, { borderColor: colors.divider }, pressed && styles.pressed]}
      >
        <FoundingMemberIcon endColor={colors.fg} size={24} startColor={colors.fg} />
        <Text weight={500}>{t('foundingMember')}</Text>
      </Pressable>
      {isExplaining ? (
        <ProfileFoundingMemberInfoModal onClose={() => setIsExplaining(false)} profileLevel={profileLevel} />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 30,
  },
  pressed: { opacity: 0.6 },
});
