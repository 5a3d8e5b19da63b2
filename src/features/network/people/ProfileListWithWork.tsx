import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { isMobileWidth } from '@/core/settings/thisPlatform';
import { getFollowedState } from '@/domain/profile/followedState';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { isProfileOwner } from '@/domain/profile/profileRules';
import { VirtualListBlocks } from '@/ui/scrolling/VirtualListBlocks';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { useTheme } from '@/ui/theme/themes';

import { useProfilesFollowedWithChecks } from '../useProfilesFollowedWithChecks';
import { type ProfileCardOptions, ProfileCardWithWork2 } from './ProfileCardWithWork2';

const GAP = 40;
const THREE_COLS_ABOVE = 1600;

interface ProfileListWithWorkProps extends ProfileCardOptions {
  readonly id: string;
  readonly profiles: readonly Profile[];
  /** As many as fit unless given. */
  readonly cols?: number;
  /** Appends profiles. */
  readonly fetchMore?: () => unknown;
}

/** People with their works, in one to three columns. It stands inside a `ScrollViewObserver`. */
export function ProfileListWithWork(props: ProfileListWithWorkProps) {
  const { id, profiles, fetchMore, cols, ...cardOptions } = props;
  const { width } = useWindowDimensions();
  const isMobile = isMobileWidth(width);
  const colCount = cols ?? getColCount(width);
  const session = useSession();
  const { colors } = useTheme();
  const { followedSet, follow, unfollow, limitedMemberInfoModal } = useProfilesFollowedWithChecks({
    profiles,
  });
  const isFetchingRef = useRef(false);

  const fetchOnce = () => {
    if (isFetchingRef.current || !fetchMore) return;
    isFetchingRef.current = true;
    void Promise.resolve(fetchMore()).finally(() => {
      isFetchingRef.current = false;
    });
  };
  const frame = { backgroundColor: colors.panel0, borderColor: colors.darkDivider };
  const contextHeight = props.renderContextContent ? (isMobile ? 25 : 30) : 0;

  return (
    <>
      <VirtualListBlocks
        cols={colCount}
        id={id}
        itemHeightApprox={(isMobile ? 250 : 340) + contextHeight}
        items={profiles}
        onEndReached={fetchOnce}
        rows={1}
      >
        {({ items }) => (
          <View style={isMobile ? styles.mobileRow : styles.row}>
            <EvenlySplitRow spacer={GAP}>
              {items.map((profile) => (
                <View key={profile.id} style={[styles.card, frame]}>
                  <ProfileCardWithWork2
                    {...cardOptions}
                    {...getFollowedState({ followedSet, profile })}
                    isModerator={isStaffAdmin(session)}
                    isOwner={isProfileOwner(profile, session)}
                    onFollow={follow}
                    onUnfollow={unfollow}
                    profile={profile}
                    workDetailRouteName="standalone-work-detail"
                    workHeight={isMobile ? 150 : 220}
                  />
                </View>
              ))}
              {/* The cards of the last row are as wide as the others. */}
              {Array.from({ length: colCount - items.length }, (_, index) => (
                <View key={`empty-${index}`} />
              ))}
            </EvenlySplitRow>
          </View>
        )}
      </VirtualListBlocks>
      {limitedMemberInfoModal}
    </>
  );
}

function getColCount(width: number): number {
  if (isMobileWidth(width)) return 1;
  return width > THREE_COLS_ABOVE ? 3 : 2;
}

const styles = StyleSheet.create({
  mobileRow: { paddingBottom: 30 },
  row: { paddingBottom: 40 },
  card: { borderWidth: 1, borderRadius: 10, overflow: 'hidden' },
});
