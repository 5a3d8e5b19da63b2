import { StyleSheet, View } from 'react-native';

import type { Profile, ProfileDetail } from '@/domain/profile/profile';

import { MastheadLevelBadge } from './MastheadLevelBadge';
import { MastheadLines } from './MastheadLines';
import { ProfileAdminStatusBadge } from './ProfileAdminStatusBadge';

interface ProfileMastheadProps {
  readonly profile: Profile;
  readonly profileDetail: ProfileDetail | null | undefined;
  readonly isOwner: boolean;
}

/** The head of a person's profile that nobody owns yet. */
export function ProfileMasthead({ profile, profileDetail, isOwner }: ProfileMastheadProps) {
  return (
    <View style={styles.head}>
      <ProfileAdminStatusBadge profile={profile} />
      <MastheadLevelBadge isOwner={isOwner} profile={profile} style={styles.level} />
      <MastheadLines center profile={profile} profileDetail={profileDetail} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center' },
  level: { marginTop: -13, marginBottom: -5 },
});
