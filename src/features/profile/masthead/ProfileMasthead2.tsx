import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PendingLevel, SubmittedLevel } from '@/core/vocabulary/enums';
import type { Profile, ProfileDetail, ProfileSummary } from '@/domain/profile/profile';
import { useConnectionRequestCount } from '@/features/network/useConnectionRequestCount';
import { ProfileHeadshotQuickEditModal } from '@/features/profile-edit/ProfileHeadshotQuickEditModal';
import { LimitedMemberBadge } from '@/member/limited/LimitedMemberBadge';
import { SlideIn } from '@/ui/theme/SlideIn';
import { useTheme } from '@/ui/theme/themes';

import { MASTHEAD_HEADSHOT_SIZE, MastheadHeadshot } from './MastheadHeadshot';
import { MastheadLevelBadge } from './MastheadLevelBadge';
import { MastheadLines } from './MastheadLines';
import { ProfileAdminStatusBadge } from './ProfileAdminStatusBadge';
import { ProfileStatBar } from './ProfileStatBar';

interface ProfileMasthead2Props {
  readonly profile: Profile;
  readonly profileDetail: ProfileDetail | null | undefined;
  readonly profileSummary: ProfileSummary | null | undefined;
  readonly isOwner: boolean;
  readonly showLimitedMemberBadge?: boolean;
  /** Called after the picture was saved or removed. */
  readonly onUpdateHeadshot?: () => void;
}

/** The head of a person's profile. */
export function ProfileMasthead2(props: ProfileMasthead2Props) {
  const { profile, profileDetail, profileSummary, isOwner, onUpdateHeadshot } = props;
  const { securityLevel } = profile;
  const [isEditing, setIsEditing] = useState(false);
  const [isFirstHeadshot] = useState(!profile.headshotUuid);
  const stopEditing = () => setIsEditing(false);

  return (
    <View>
      <View style={styles.row}>
        <MastheadHeadshot onEdit={isOwner ? () => setIsEditing(true) : undefined} profile={profile} />
        <View style={styles.counts}>
          <ProfileStatBar
            detail={profileDetail}
            isOwner={isOwner}
            paddingHorizontal={0}
            paddingVertical={0}
            profile={profile}
            statLabelSize={12}
            statSize={24}
            summary={profileSummary}
          />
          {isOwner ? <ConnectionRequestDot profileSlug={profile.slug} /> : null}
        </View>
      </View>
      <ProfileAdminStatusBadge profile={profile} />
      <View style={styles.level}>
        <MastheadLevelBadge isOwner={isOwner} profile={profile} style={styles.overHeadshot} />
      </View>
      <MastheadLines profile={profile} profileDetail={profileDetail} />
      {securityLevel < SubmittedLevel && props.showLimitedMemberBadge !== false ? (
        <View style={styles.limited}>
          <LimitedMemberBadge isOwner={isOwner && securityLevel === PendingLevel} />
        </View>
      ) : null}
      {isEditing ? (
        <ProfileHeadshotQuickEditModal
          onClose={stopEditing}
          onRemoveHeadshot={onUpdateHeadshot}
          onSaveHeadshot={() => {
            // Who changes a picture may want to go on; a first one is what the member came for.
            if (isFirstHeadshot) stopEditing();
            onUpdateHeadshot?.();
          }}
          profile={profile}
        />
      ) : null}
    </View>
  );
}

/** Somebody asks to connect. */
function ConnectionRequestDot({ profileSlug }: { readonly profileSlug: string }) {
  const { colors } = useTheme();
  const count = useConnectionRequestCount({ profileSlug });
  if (!count) return null;
  return (
    <SlideIn amount={0} delay={500} pointerEvents="none" style={styles.dotPlace}>
      <View style={[styles.dot, { borderColor: colors.bg, backgroundColor: colors.accent }]} />
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  counts: { width: 100 },
  level: { width: MASTHEAD_HEADSHOT_SIZE, alignItems: 'center' },
  overHeadshot: { marginTop: -13, marginBottom: -5 },
  limited: { paddingTop: 12 },
  dotPlace: { position: 'absolute', top: 4, right: 4 },
  dot: { width: 16, height: 16, borderWidth: 2, borderRadius: 8 },
});
