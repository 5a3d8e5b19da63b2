import { StyleSheet, View } from 'react-native';

import { getFollowedState } from '@/domain/profile/followedState';
import type { Profile } from '@/domain/profile/profile';
import { useProfilesFollowedWithChecks } from '@/features/network/useProfilesFollowedWithChecks';
import { ProfileCard } from '@/features/people/cards/ProfileCard';
import { FollowCheckButton } from '@/features/people/FollowCheckButton';
import { ProfileWorkStrip } from '@/features/photos/rows/ProfileWorkStrip';
import { VirtualListBlocks } from '@/ui/scrolling/VirtualListBlocks';
import { useTheme } from '@/ui/theme/themes';

interface FollowProfileVerticalListProps {
  readonly id: string;
  readonly profiles: readonly Profile[];
  readonly excludeSensitiveContent: boolean;
  readonly paddingLeft: number;
  readonly fetchMore?: () => unknown;
}

/** People to follow, one below the other, each with a strip of works. */
export function FollowProfileVerticalList(props: FollowProfileVerticalListProps) {
  const { id, profiles, excludeSensitiveContent, paddingLeft, fetchMore } = props;
  const { isMobile } = useTheme();
  const { followedSet, follow, unfollow, limitedMemberInfoModal } = useProfilesFollowedWithChecks({
    profiles,
  });

  return (
    <>
      <VirtualListBlocks id={id} itemHeightApprox={233} items={profiles} onEndReached={fetchMore} rows={2}>
        {({ items }) =>
          items.map((profile) => (
            <View key={profile.id} style={styles.item}>
              <ProfileCard
                onSelectProfile={() => {}}
                paddingLeft={paddingLeft}
                profile={profile}
                renderButtons={() => (
                  <View style={{ width: isMobile ? 120 : 140 }}>
                    <FollowCheckButton
                      {...getFollowedState({ followedSet, profile })}
                      name={profile.fullName}
                      onFollow={() => follow(profile.id)}
                      onUnfollow={() => void unfollow(profile.id)}
                    />
                  </View>
                )}
              />
              <ProfileWorkStrip
                bookendBorderRadius={10}
                excludeSensitiveContent={excludeSensitiveContent}
                paddingLeft={paddingLeft}
                profile={profile}
                showDigitals={false}
                showLove={false}
                showMore={false}
                workDetailRouteName={null}
                workType="hot"
              />
            </View>
          ))
        }
      </VirtualListBlocks>
      {limitedMemberInfoModal}
    </>
  );
}

const styles = StyleSheet.create({ item: { paddingBottom: 25 } });
