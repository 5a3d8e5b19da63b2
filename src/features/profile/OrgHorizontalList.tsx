import { StyleSheet, View } from 'react-native';

import { type FollowedState, getFollowedState } from '@/domain/profile/followedState';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import { useProfilesFollowedWithChecks } from '@/features/network/useProfilesFollowedWithChecks';
import { OrgCardSmall } from '@/features/people/cards/OrgCardSmall';
import { FollowCheckButton } from '@/features/people/FollowCheckButton';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { HorizontalScrollButtons } from '@/ui/scrolling/HorizontalScroller';
import { ScrollView } from '@/ui/scrolling/ScrollView';

interface OrgHorizontalListProps {
  readonly orgs: readonly Profile[];
  /** What each card shows: one for each organisation, in the same order. */
  readonly works?: readonly (Work | null)[];
  readonly rows?: 1;
  readonly paddingLeft?: number;
  readonly showFollow?: boolean;
}

/** A strip of organisations to follow. */
export function OrgHorizontalList({ orgs, works, paddingLeft = 0, showFollow }: OrgHorizontalListProps) {
  const { followedSet, follow, unfollow, limitedMemberInfoModal } = useProfilesFollowedWithChecks({
    profiles: orgs,
  });
  return (
    <>
      <HorizontalScrollButtons id="org-horizontal-list-scroll-buttons" scrollStep={200}>
        {(scrollHandlers) => (
          <ScrollView
            {...scrollHandlers}
            horizontal
            id="org-horizontal-list-scrollview"
            scrollEventThrottle={400}
            showsHorizontalScrollIndicator={false}
          >
            <View style={[styles.row, { paddingLeft, paddingRight: paddingLeft }]}>
              {orgs.map((org, index) => (
                <OrgListItem
                  key={org.id}
                  {...getFollowedState({ followedSet, profile: org })}
                  onFollow={follow}
                  onUnfollow={(id) => void unfollow(id)}
                  org={org}
                  showFollow={showFollow}
                  work={works?.[index]}
                />
              ))}
            </View>
          </ScrollView>
        )}
      </HorizontalScrollButtons>
      {limitedMemberInfoModal}
    </>
  );
}

interface OrgListItemProps extends FollowedState {
  readonly org: Profile;
  readonly work?: Work | null;
  readonly showFollow?: boolean;
  readonly onFollow: (id: number) => void;
  readonly onUnfollow: (id: number) => void;
}

function OrgListItem({ org, work, showFollow, onFollow, onUnfollow, ...followedState }: OrgListItemProps) {
  return (
    <View style={styles.item}>
      <ProfileLink accessibilityLabel={org.fullName} slug={org.slug}>
        <OrgCardSmall
          aspectRatio={1.55}
          heroTopOffset={work ? 0 : undefined}
          horizontalAlign="center"
          org={org}
          work={work}
        />
      </ProfileLink>
      {showFollow ? (
        <FollowCheckButton
          {...followedState}
          name={org.fullName}
          onFollow={() => onFollow(org.id)}
          onUnfollow={() => onUnfollow(org.id)}
          textSize={13}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 15 },
  item: { width: 200, gap: 8 },
});
