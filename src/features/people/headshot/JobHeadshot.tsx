import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { isPelgraOrgProfile } from '@/domain/profile/profileRules';
import { PelgraBurst } from '@/ui/icons/PelgraBurst';
import { darkColors } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themes';

import { Headshot } from './Headshot';
import { HeadshotSilhouette } from './HeadshotSilhouette';

const OWNER_BLUE = '#0071d8';

interface JobHeadshotProps {
  readonly profile: Profile;
  readonly size: number;
  /** Marks the viewer's own profile where it has no picture. */
  readonly isViewerOwner?: boolean;
  readonly bg?: string;
  readonly color?: string;
}

/** Somebody who offers or wants a job. */
export function JobHeadshot({ profile, size, isViewerOwner, bg, color }: JobHeadshotProps) {
  const { colors } = useTheme();
  const circle = { width: size, height: size, borderRadius: size / 2 };

  if (isPelgraOrgProfile(profile)) {
    return (
      <View style={[styles.circle, circle, { backgroundColor: darkColors.panel2 }]}>
        <PelgraBurst height={0.63 * size} width={0.63 * size} />
      </View>
    );
  }
  if (profile.headshotUrl || profile.headshotUuid || profile.logoUuid) {
    return (
      <View style={[styles.circle, circle, { backgroundColor: bg ?? darkColors.panel2 }]}>
        <Headshot profile={profile} size={size} />
      </View>
    );
  }
  return (
    <HeadshotSilhouette
      accountType={profile.organizationAccountType ?? 'creative'}
      bg={bg ?? (isViewerOwner ? OWNER_BLUE : undefined)}
      color={color ?? (isViewerOwner ? colors.fgTranslucent : undefined)}
      size={size}
    />
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
