import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { hasLeftPelgra } from '@/domain/profile/profileRules';
import { useProfilesFollowedWithChecks } from '@/features/network/useProfilesFollowedWithChecks';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import { getConversationRoute, getProfileRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { IconLabel } from '@/ui/controls/IconLabel';
import { type ButtonStyle, getTextColorStyle, SimpleButton } from '@/ui/controls/SimpleButton';
import { FollowedIcon } from '@/ui/icons/FollowedIcon';
import { FollowIcon } from '@/ui/icons/FollowIcon';
import { InboxIcon } from '@/ui/icons/InboxIcon';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { useTheme } from '@/ui/theme/themes';

interface OrgActionBarProps {
  readonly org: Profile;
  readonly buttonHeight?: number;
  readonly buttonTextSize?: number;
  /** For who does not follow yet. */
  readonly followButtonStyle?: ButtonStyle;
  /** Leads to the organisation's page in place of a message. */
  readonly showViewProfile?: boolean;
}

/** Follows an organisation, and writes to it. */
export function OrgActionBar(props: OrgActionBarProps) {
  const { org, buttonHeight, buttonTextSize = 16, followButtonStyle = 'primary', showViewProfile } = props;
  const { theme, colors } = useTheme();
  const router = useRouter();
  const redirect = useRedirectIfLoggedOut();
  const { followedSet, follow, unfollow, limitedMemberInfoModal } = useProfilesFollowedWithChecks({
    profiles: org,
  });
  const isFollowed = followedSet[org.id] === true;
  const followStyle = isFollowed ? 'filled' : followButtonStyle;
  const isInverted = followStyle === 'filled';
  const label = { iconSize: buttonTextSize * 1.5, textSize: buttonTextSize };

  const writeMessage = () => {
    if (redirect({ source: 'orgMessage' })) return;
    router.navigate(getConversationRoute({ otherSlug: org.slug, message: true }));
  };

  if (hasLeftPelgra(org)) return null;
  return (
    <>
      <View style={styles.row}>
        <View style={styles.button}>
          <SimpleButton
            bg={isInverted ? colors.invertedBg : undefined}
            height={buttonHeight}
            onPress={() => (isFollowed ? void unfollow(org.id) : follow(org.id))}
            style={followStyle}
          >
            <IconLabel
              {...label}
              color={isInverted ? colors.invertedFg : getTextColorStyle(theme, followStyle, false).color}
              icon={isFollowed ? FollowedIcon : FollowIcon}
            >
              {t(isFollowed ? 'followed' : 'follow')}
            </IconLabel>
          </SimpleButton>
        </View>
        <View style={styles.button}>
          {showViewProfile ? (
            <ButtonLink
              {...getProfileRoute(org.slug)}
              buttonStyle="outline"
              height={buttonHeight}
              textSize={buttonTextSize}
            >
              {t('viewProfile')}
            </ButtonLink>
          ) : (
            <SimpleButton height={buttonHeight} onPress={writeMessage} style="outline">
              <IconLabel {...label} color={colors.fg} icon={InboxIcon}>
                {t('message')}
              </IconLabel>
            </SimpleButton>
          )}
        </View>
      </View>
      {limitedMemberInfoModal}
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 }, button: { flex: 1 } });
