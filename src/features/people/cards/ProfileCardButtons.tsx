import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { getFollowStatus } from '@/domain/profile/followedState';
import type { Profile } from '@/domain/profile/profile';
import { getTextColorStyle, SimpleButton } from '@/ui/controls/SimpleButton';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { FollowedIcon } from '@/ui/icons/FollowedIcon';
import { FollowIcon } from '@/ui/icons/FollowIcon';
import { useTheme } from '@/ui/theme/themes';

import { EditCreditButton } from './EditCreditButton';
import { RemoveCreditButton } from './RemoveCreditButton';

const HEIGHT = 36;

export interface ProfileCardButtonsProps {
  readonly profile: Profile;
  /** Without a value there is nothing to follow here. */
  readonly followed?: boolean | null;
  readonly followedBack?: boolean;
  /** Whether the profile can follow in return: until it does, following it is an invitation to connect. */
  readonly canFollowBack?: boolean;
  /** The viewer may change this row. */
  readonly isOwner?: boolean;
  /** The row is about something else; its buttons keep back. */
  readonly unobstrusiveButtons?: boolean;
  readonly isHovered: boolean;
  readonly onFollow?: (profileId: number) => void;
  readonly onUnfollow?: (profileId: number) => void;
  readonly onInvite?: (profile: Profile) => void;
  readonly onEdit?: (profile: Profile) => void;
  readonly onRemove?: (profile: Profile) => void;
}

/** What a viewer can do about the profile of a card. */
export function ProfileCardButtons(props: ProfileCardButtonsProps) {
  const { profile, isOwner, unobstrusiveButtons, isHovered, onInvite, onEdit, onRemove } = props;
  const { colors } = useTheme();
  const mayInvite = onInvite && profile.securityLevel === UnclaimedLevel && !profile.blockStatus;

  return (
    <>
      {mayInvite && isHovered ? (
        <View style={[styles.invite, unobstrusiveButtons && styles.floating]}>
          <SimpleButton
            accessibilityLabel={`${t('invite')}: ${profile.fullName}`}
            height={HEIGHT}
            onPress={() => onInvite(profile)}
            style="outline"
            textSize={14}
          >
            {t('invite')}
          </SimpleButton>
        </View>
      ) : null}
      {isOwner && (onEdit || onRemove) ? (
        <View style={styles.credit}>
          {onEdit ? (
            <EditCreditButton
              bg={colors.transparent}
              name={profile.fullName}
              onEdit={() => onEdit(profile)}
            />
          ) : null}
          {onRemove ? (
            <RemoveCreditButton
              bg={colors.transparent}
              name={profile.fullName}
              onRemove={() => onRemove(profile)}
            />
          ) : null}
        </View>
      ) : (
        <FollowIconButton {...props} />
      )}
    </>
  );
}

function FollowIconButton(props: ProfileCardButtonsProps) {
  const { profile, followed, unobstrusiveButtons, onFollow, onUnfollow } = props;
  const { theme, colors } = useTheme();
  if (profile.blockStatus) return null;

  if (followed && onUnfollow) {
    const status = getFollowStatus(props);
    const Icon = status === 'pending' ? ClockIcon : FollowedIcon;
    return (
      <View style={styles.follow}>
        <SimpleButton
          accessibilityLabel={`${t(status)}: ${profile.fullName}`}
          bg={colors.invertedBg}
          height={HEIGHT}
          onPress={() => onUnfollow(profile.id)}
          style="filled"
        >
          <View>
            <Icon color={colors.invertedFg} size={18} />
          </View>
        </SimpleButton>
      </View>
    );
  }
  if (followed !== false || !onFollow) return null;

  const style = unobstrusiveButtons ? 'outline' : 'primary';
  return (
    <View style={styles.follow}>
      <SimpleButton
        accessibilityLabel={`${t('follow')}: ${profile.fullName}`}
        height={HEIGHT}
        onPress={() => onFollow(profile.id)}
        style={style}
      >
        <View>
          <FollowIcon color={getTextColorStyle(theme, style, false).color} size={18} />
        </View>
      </SimpleButton>
    </View>
  );
}

const styles = StyleSheet.create({
  invite: { width: 84 },
  floating: { position: 'absolute', right: 0, zIndex: 1 }, // over the follow button
  credit: { flexDirection: 'row', gap: 12 },
  follow: { width: 52 },
});
