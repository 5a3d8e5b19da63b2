import { StyleSheet, View } from 'react-native';

import { getFollowedState } from '@/domain/profile/followedState';
import type { Profile } from '@/domain/profile/profile';
import { ProfileCard } from '@/features/people/cards/ProfileCard';
import { FollowCheckButton } from '@/features/people/FollowCheckButton';
import { VirtualListBlocks } from '@/ui/scrolling/VirtualListBlocks';
import { useTextScale } from '@/ui/theme/useTextScale';

import { useProfilesFollowedWithChecks } from '../useProfilesFollowedWithChecks';

const ROW_HEIGHT = 70;
const BLOCK_ROWS = 5;

interface ProfileListWithoutWorkProps {
  readonly id: string;
  readonly profiles: readonly Profile[];
  readonly onFollowed: (id: number) => void;
  readonly onUnfollowed: (id: number) => void;
  /** In place of opening the profile. */
  readonly onSelectProfile?: (profile: Profile) => void;
}

/** People to follow, one below the other. */
export function ProfileListWithoutWork(props: ProfileListWithoutWorkProps) {
  const { id, profiles, onFollowed, onUnfollowed, onSelectProfile } = props;
  const { followedSet, follow, unfollow, limitedMemberInfoModal } = useProfilesFollowedWithChecks({
    profiles,
    onFollowed,
    onUnfollowed,
  });

  const buttonWidth = 120 * useTextScale(1.25);

  return (
    <>
      <VirtualListBlocks id={id} itemHeightApprox={ROW_HEIGHT} items={profiles} rows={BLOCK_ROWS}>
        {({ items }) =>
          items.map((profile) => (
            <View key={profile.id} style={styles.row}>
              <ProfileCard
                onSelectProfile={onSelectProfile}
                profile={profile}
                renderButtons={() =>
                  profile.blockStatus ? null : (
                    <View style={{ width: buttonWidth }}>
                      <FollowCheckButton
                        {...getFollowedState({ followedSet, profile })}
                        name={profile.fullName}
                        onFollow={() => follow(profile.id)}
                        onUnfollow={() => void unfollow(profile.id)}
                      />
                    </View>
                  )
                }
              />
            </View>
          ))
        }
      </VirtualListBlocks>
      {limitedMemberInfoModal}
    </>
  );
}

const styles = StyleSheet.create({ row: { marginBottom: 20 } });
