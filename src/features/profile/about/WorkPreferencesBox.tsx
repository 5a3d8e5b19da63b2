import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { ProfileWorkPreferencesModal } from '@/features/profile-edit/ProfileWorkPreferencesModal';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { useTheme } from '@/ui/theme/themes';

import { ProfileWorkPreferencesContentCondensed } from './ProfileWorkPreferencesContentCondensed';
import { useWorkPrefsFetcher } from './useWorkPrefsFetcher';

interface WorkPreferencesBoxProps {
  readonly profile: Profile;
  readonly detail: ProfileDetail;
}

/** What a member is open to; a press tells all of it. */
export function WorkPreferencesBox({ profile, detail }: WorkPreferencesBoxProps) {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const { req } = useWorkPrefsFetcher(profile.slug);

  return (
    <>
      <Pressable
        accessibilityRole="button"
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [styles.box, { borderColor: colors.divider }, pressed && styles.pressed]}
      >
        <ProfileWorkPreferencesContentCondensed data={req.data} detail={detail} />
        <ChevronRightIcon color={colors.muted} size={14} />
      </Pressable>
      {isOpen ? <ProfileWorkPreferencesModal onClose={() => setIsOpen(false)} profile={profile} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12, borderWidth: 1, borderRadius: 10 },
  pressed: { opacity: 0.75 },
});
