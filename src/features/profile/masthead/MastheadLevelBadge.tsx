import { useState } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { DarkTheme } from '@/ui/theme/themes';

import { ProfileFoundingMemberInfoModal } from './ProfileFoundingMemberInfoModal';
import { ProfileLevelBadge } from './ProfileLevelBadge';

interface MastheadLevelBadgeProps {
  readonly profile: Profile;
  readonly isOwner: boolean;
  readonly style?: StyleProp<ViewStyle>;
}

/** The level at the head of a profile; a founding member's explains itself. */
export function MastheadLevelBadge({ profile, isOwner, style }: MastheadLevelBadgeProps) {
  const { profileLevel, profileType, organizationAccountType, headshotUuid } = profile;
  const isFoundingMember = profile.isFoundingMember === true;
  const [isExplaining, setIsExplaining] = useState(false);
  // An owner without a picture is to think of that first.
  if (profileLevel === 'basic' || (isOwner && !headshotUuid)) return null;

  return (
    <>
      <DarkTheme>
        <Pressable
          accessibilityRole={isFoundingMember ? 'button' : undefined}
          accessible={isFoundingMember}
          disabled={!isFoundingMember}
          focusable={isFoundingMember}
          hitSlop={12}
          onPress={() => setIsExplaining(true)}
          style={style}
        >
          <ProfileLevelBadge
            isFoundingMember={isFoundingMember}
            orgAccountType={organizationAccountType}
            profileLevel={profileLevel}
            profileType={profileType}
          />
        </Pressable>
      </DarkTheme>
      {isExplaining ? (
        <ProfileFoundingMemberInfoModal onClose={() => setIsExplaining(false)} profileLevel={profileLevel} />
      ) : null}
    </>
  );
}
