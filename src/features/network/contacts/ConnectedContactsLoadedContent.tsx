import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { getOwn } from '@/core/store/keyedRecord';
import { t } from '@/core/texts/translations';
import type { FollowedSet } from '@/domain/profile/followedState';
import { canProfileFollow } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { FollowCheckButton } from '@/features/people/FollowCheckButton';
import { useLimitedMemberInfoModal } from '@/member/limited/useLimitedMemberInfoModal';
import { ScrollViewObserver } from '@/ui/scrolling/scrollObserver';

import { useProfilesFollowed } from '../useProfilesFollowed';
import { FinderHeading } from './FinderHeading';
import { ProfileListWithoutWork } from './ProfileListWithoutWork';

interface ConnectedContactsLoadedContentProps {
  readonly connectedProfiles: readonly Profile[];
  readonly viewerSession: LoggedInSession;
  readonly onFollowed?: (count: number) => void;
  readonly onUnfollowed?: (count: number) => void;
}

/** The members among the contacts, to connect with one by one or all at once. */
export function ConnectedContactsLoadedContent(props: ConnectedContactsLoadedContentProps) {
  const { connectedProfiles, viewerSession, onFollowed, onUnfollowed } = props;
  const { followedSet, follow, unfollow } = useProfilesFollowed(connectedProfiles);
  const { followableProfiles, allFollowed, allFollowedBack } = useFollowAllProfiles({
    profiles: connectedProfiles,
    viewerProfileId: viewerSession.profile.id,
    followedSet,
  });
  const [limitedMemberInfoModal, check] = useLimitedMemberInfoModal();
  const ids = followableProfiles.map(({ id }) => id);
  const label = !allFollowed ? 'connectAll' : allFollowedBack ? 'connectedAll' : 'pending';

  return (
    <View style={styles.column}>
      <View style={styles.heading}>
        <FinderHeading
          text={'Invite your contacts to connect. If they accept,\nthey become connections.'}
          title={`${connectedProfiles.length} of your contacts are\non Pelgra`}
        />
      </View>
      <View style={[styles.all, allFollowed && styles.allDone]}>
        <FollowCheckButton
          canFollowBack
          followed={allFollowed}
          followedBack={allFollowedBack}
          label={t(label)}
          onFollow={() =>
            void check({
              source: 'follow',
              onSuccess: () => {
                void follow(ids);
                onFollowed?.(ids.length);
              },
            })
          }
          onUnfollow={() => {
            void unfollow(ids);
            onUnfollowed?.(ids.length);
          }}
          style="primary"
        />
      </View>
      <ScrollViewObserver>
        <ProfileListWithoutWork
          id="contact-profiles"
          onFollowed={() => onFollowed?.(1)}
          onSelectProfile={stay}
          onUnfollowed={() => onUnfollowed?.(1)}
          profiles={connectedProfiles}
        />
      </ScrollViewObserver>
      {limitedMemberInfoModal}
    </View>
  );
}

/** The member is about to finish: no profile leads them away. */
function stay() {}

interface FollowAllInputs {
  readonly profiles: readonly Profile[];
  readonly viewerProfileId: number | null | undefined;
  readonly followedSet: FollowedSet;
}

/** Whom a button that follows everyone would follow, and whether that is done. */
export function useFollowAllProfiles({ profiles, viewerProfileId, followedSet }: FollowAllInputs) {
  const followableProfiles = profiles.filter(
    (profile) =>
      profile.id !== viewerProfileId &&
      !profile.blockStatus &&
      !(profile.collabed && canProfileFollow(profile)),
  );
  const isFollowed = ({ id }: Profile) => getOwn(followedSet, id) === true;
  return {
    followableProfiles,
    allFollowed: followableProfiles.every(isFollowed),
    allFollowedBack: followableProfiles.every(
      (profile) => profile.followedBack || (isFollowed(profile) && !canProfileFollow(profile)),
    ),
  };
}

const styles = StyleSheet.create({
  column: { alignSelf: 'center', width: '100%', maxWidth: 450 },
  heading: { paddingHorizontal: 15 },
  all: { alignSelf: 'flex-end', minWidth: 120, marginTop: 30, marginBottom: 25, marginRight: 15 },
  allDone: { minWidth: 150 },
});
