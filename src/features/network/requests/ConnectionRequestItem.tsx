import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import { type FollowedSet, getFollowedState } from '@/domain/profile/followedState';
import type { Profile } from '@/domain/profile/profile';
import { ProfileCardInfo } from '@/features/people/cards/ProfileCardInfo';
import { getConversationRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { useTheme } from '@/ui/theme/themes';
import { useIsTight } from '@/ui/theme/useTextScale';

import { showDisconnectConfirmDialog } from '../showDisconnectConfirmDialog';
import { ConnectionRequestButtons } from './ConnectionRequestButtons';

interface ConnectionRequestItemProps {
  readonly profile: Profile;
  readonly followedSet: FollowedSet;
  readonly declinedSet: KeyedRecord<boolean>;
  readonly onFollow: () => void;
  readonly onUnfollow: () => void;
  readonly onDecline: () => void;
}

/** Somebody who would like to connect. */
export function ConnectionRequestItem(props: ConnectionRequestItemProps) {
  const { profile, followedSet, declinedSet, onFollow, onUnfollow, onDecline } = props;
  const { colors } = useTheme();
  const router = useRouter();
  const windowWidth = useWindowDimensions().width;
  const isTight = useIsTight(); // a name has no room beside the answers
  const state = getFollowedState({ followedSet, profile });
  const disconnect = async () => {
    if (await showDisconnectConfirmDialog({ ...state, colors })) onUnfollow();
  };

  return (
    <View style={[styles.row, isTight && styles.lines]}>
      <ProfileLink slug={profile.slug} style={isTight ? null : styles.person}>
        <ProfileCardInfo hideRing infoSize={13} nameSize={15} profile={profile} />
      </ProfileLink>
      <View style={isTight ? null : { width: isMobileWidth(windowWidth) ? 110 : 150 }}>
        <ConnectionRequestButtons
          {...state}
          declined={getOwn(declinedSet, profile.slug) ?? false}
          name={profile.fullName}
          onDecline={onDecline}
          onFollow={onFollow}
          onMessage={() =>
            router.navigate(getConversationRoute({ otherSlug: profile.slug, message: true, body: null }))
          }
          onUnfollow={() => void disconnect()}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 57, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 5 },
  lines: { flexDirection: 'column', alignItems: 'stretch' },
  person: { flex: 1 },
});
