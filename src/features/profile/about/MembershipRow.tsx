import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { formatLongDate } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { FoundingMemberIcon } from '@/ui/icons/FoundingMemberIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ProfileFoundingMemberInfoModal } from '../masthead/ProfileFoundingMemberInfoModal';

interface MembershipRowProps {
  readonly profile: Pick<Profile, 'isFoundingMember' | 'profileLevel'>;
  readonly joinDate: number | null | undefined;
}

/** Since when a person is a member; the founding ones are honoured. */
export function MembershipRow({ profile, joinDate }: MembershipRowProps) {
  const { colors } = useTheme();
  const [isExplaining, setIsExplaining] = useState(false);
  const date = joinDate ? formatLongDate(joinDate) : null;

  if (!profile.isFoundingMember) {
    return date ? (
      <View style={styles.row}>
        <Text color={colors.mutedText}>{t('joined', { date })}</Text>
      </View>
    ) : null;
  }
  return (
    <>
      <Pressable accessibilityRole="button" onPress={() => setIsExplaining(true)} style={styles.row}>
        <FoundingMemberIcon endColor={colors.muted} size={24} startColor={colors.muted} />
        <Text color={colors.mutedText} style={styles.text}>
          {[t('foundingMember'), date].filter(Boolean).join(' · ')}
        </Text>
      </Pressable>
      {isExplaining ? (
        <ProfileFoundingMemberInfoModal
          onClose={() => setIsExplaining(false)}
          profileLevel={profile.profileLevel}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 37, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
