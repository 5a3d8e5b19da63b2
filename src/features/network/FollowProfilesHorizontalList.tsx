import { getFollowedState } from '@/domain/profile/followedState';
import type { Profile } from '@/domain/profile/profile';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import { FollowProfileCard, type FollowProfileCardOptions } from '@/features/people/cards/FollowProfileCard';
import { HorizontalScroller } from '@/ui/scrolling/HorizontalScroller';
import { useTextScale } from '@/ui/theme/useTextScale';

import { getProfileWithWorksListData } from './profileWithWorksList';
import { useProfilesFollowedWithChecks } from './useProfilesFollowedWithChecks';

/** Below a card's picture: the name, the city and the button. */
const WORDS_HEIGHT = 100;

export interface FollowProfilesHorizontalListProps extends FollowProfileCardOptions {
  readonly id: string;
  readonly profilesWithWorks: readonly Pick<ProfileWithWork, 'profile' | 'works'>[];
  readonly workWidth?: number;
  readonly workHeight?: number;
  /** After each card. */
  readonly colMargin?: number;
  readonly paddingLeft?: number;
  readonly scrollStep?: number;
  readonly onSelectProfile?: (profile: Profile) => void;
}

/** For those who keep its room before the people are there. */
export const useFollowStripHeight = (workHeight: number) => workHeight + WORDS_HEIGHT * useTextScale();

/** A strip of people to follow, each with one of their works. */
export function FollowProfilesHorizontalList(props: FollowProfilesHorizontalListProps) {
  const { id, profilesWithWorks, paddingLeft, scrollStep, onSelectProfile } = props;
  const { showSpecialty, showCity, showLogo, showMessageAfterFollow } = props;
  const workWidth = props.workWidth || 145;
  const workHeight = props.workHeight || 190;
  const colMargin = props.colMargin || 15;
  const height = useFollowStripHeight(workHeight);
  const { profiles, works, profilesByWorkId } = getProfileWithWorksListData(profilesWithWorks);
  const { followedSet, follow, unfollow, limitedMemberInfoModal } = useProfilesFollowedWithChecks({
    profiles,
  });

  return (
    <>
      <HorizontalScroller
        getItemKey={(work) => String(work.id)}
        height={height}
        id={id}
        itemWidth={workWidth + colMargin}
        items={works}
        paddingLeft={paddingLeft}
        renderItem={({ item: work }) => {
          const profile = profilesByWorkId.get(work.id);
          return profile ? (
            <FollowProfileCard
              followedState={getFollowedState({ followedSet, profile })}
              height={height}
              onFollow={follow}
              onSelectProfile={onSelectProfile}
              onUnfollow={(profileId) => void unfollow(profileId)}
              profile={profile}
              showCity={showCity}
              showLogo={showLogo}
              showMessageAfterFollow={showMessageAfterFollow}
              showSpecialty={showSpecialty}
              work={work}
              workHeight={workHeight}
              workWidth={workWidth}
            />
          ) : null;
        }}
        scrollStep={scrollStep}
      />
      {limitedMemberInfoModal}
    </>
  );
}
