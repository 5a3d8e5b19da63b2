import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getFollowedState } from '@/domain/profile/followedState';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { hasLeftPelgra } from '@/domain/profile/profileRules';
import { useProfilesFollowed } from '@/features/network/useProfilesFollowed';
import { BlockedStatusInfo } from '@/features/people/BlockedStatusInfo';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import { getConversationRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { OtherProfileActionBar } from './OtherProfileActionBar';
import { OwnerActionBar } from './OwnerActionBar';
import type { SecondaryButtonProps } from './SecondaryButton';
import { SuggestionsPanel } from './SuggestionsPanel';

const HEIGHT = 48;

interface ProfileActionBarProps extends SecondaryButtonProps {
  readonly profile: Profile;
  /** Null until it is loaded. */
  readonly profileDetail: ProfileDetail | null | undefined;
  readonly isLoggedIn: boolean;
  readonly isOwner: boolean;
  /** What the profile itself calls its message button. */
  readonly customButtonLabel?: string;
  readonly paddingHorizontal?: number;
}

/** What the viewer can do about a profile, and whom to follow next. */
export function ProfileActionBar(props: ProfileActionBarProps) {
  const { profile, profileDetail, isLoggedIn, isOwner, customButtonLabel, paddingHorizontal = 15 } = props;
  const { secondaryButtonLabel, secondaryButtonStyle, onPressSecondaryButton } = props;
  const { colors } = useTheme();
  const router = useRouter();
  const redirect = useRedirectIfLoggedOut();
  const { followedSet, follow, unfollow } = useProfilesFollowed(profile);
  const followedState = getFollowedState({ followedSet, profile });
  const { followed, followedBack, collabed } = followedState;
  const [isToggledOpen, setIsToggledOpen] = useState(false);
  const [isFollowedHere, setIsFollowedHere] = useState(false);

  const isOrg = profile.profileType === 'organization';
  const showingSuggested = isToggledOpen && (isOwner || followed || collabed);
  const toggleSuggested = () => setIsToggledOpen(!isToggledOpen);
  const secondary = { secondaryButtonLabel, secondaryButtonStyle, onPressSecondaryButton };

  const handleFollow = (id: number) => {
    if (redirect({ source: isOrg ? 'orgFollow' : 'follow' })) return;
    void follow(id);
    setIsFollowedHere(true);
    setIsToggledOpen(true);
  };
  const handleMessage = () => {
    if (redirect({ source: isOrg ? 'orgMessage' : 'message' })) return;
    router.navigate(getConversationRoute({ otherSlug: profile.slug, message: true }));
  };

  return (
    <View>
      <View style={[styles.bar, { paddingHorizontal }]}>
        {profile.blockStatus ? (
          <BlockedStatusInfo height={HEIGHT} profile={profile} />
        ) : isOwner ? (
          <OwnerActionBar
            {...secondary}
            onToggleSuggested={toggleSuggested}
            profile={profile}
            showingSuggested={showingSuggested}
          />
        ) : hasLeftPelgra(profile) ? (
          <Text center color={colors.mutedText} size={16}>
            {t(profile.deletedDate ? 'profileRemoved' : 'profileUnavailable')}
          </Text>
        ) : (
          <>
            {!followed && followedBack && !collabed ? (
              <InvitationLabel isWide={Boolean(secondaryButtonLabel)} />
            ) : null}
            <OtherProfileActionBar
              {...secondary}
              {...followedState}
              customButtonLabel={profileDetail ? customButtonLabel : ' '}
              onFollow={handleFollow}
              onMessage={handleMessage}
              onToggleSuggested={toggleSuggested}
              onUnfollow={(id) => void unfollow(id)}
              profile={profile}
              showingSuggested={showingSuggested}
            />
          </>
        )}
      </View>
      {isLoggedIn && showingSuggested && !profile.blockStatus ? (
        <SuggestionsPanel
          followedBack={followedBack}
          isNewlyFollowed={!isOwner && followed && isFollowedHere}
          profile={profile}
        />
      ) : null}
    </View>
  );
}

/** Stands over the button that accepts. */
function InvitationLabel({ isWide }: { readonly isWide: boolean }) {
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
  bar: { width: '100%', maxWidth: 450, alignSelf: 'center' },
  place: { width: '50%', alignItems: 'center', paddingBottom: 5 },
  wide: { width: '100%' },
  tag: { paddingVertical: 2, paddingHorizontal: 6, borderRadius: 4 },
});
