import { StyleSheet, View } from 'react-native';

import type { Session } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { canViewProfileContent, isModeratorAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import type { ProfileWorkType } from '@/domain/works/profileWorkCollection';
import { WorkFeed } from '@/features/feed/WorkFeed';
import { useProfilesFollowed } from '@/features/network/useProfilesFollowed';
import type { useWorkCollectionFetcher } from '@/features/photos/useWorkCollectionFetcher';
import { useNavDimensions } from '@/navigation/navDimensions';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { WorksFeedNotViewable } from './WorksFeedNotViewable';

const MIN_COLS = 3;

interface ProfileDetailWorksFeedProps {
  readonly session: Session;
  readonly profile: Profile;
  readonly collectionId: string;
  /** What fetches the collection. */
  readonly fetcherResult: Pick<
    ReturnType<typeof useWorkCollectionFetcher>,
    'works' | 'focusedSlug' | 'entriesBySlug' | 'stale' | 'error' | 'loading' | 'fetchMore'
  >;
  readonly worksType: ProfileWorkType;
  readonly isOwner: boolean | null;
  readonly workDetailRouteName: string;
  readonly backgroundColor?: string;
  readonly containerWidth: number;
  readonly containerHeight: number;
  readonly paddingLeft?: number;
  readonly onChangeContainerTop?: (top: number) => void;
}

/** The works of a profile's chosen tab, or why there are none to see. */
export function ProfileDetailWorksFeed(props: ProfileDetailWorksFeedProps) {
  const {
    session,
    profile,
    fetcherResult,
    worksType,
    containerWidth,
    containerHeight,
    paddingLeft = 0,
  } = props;
  const { topNavHeight, insets } = useNavDimensions();
  const { followedSet, follow } = useProfilesFollowed(profile);
  const followed = followedSet[profile.id] ?? null;
  const isViewable = canViewProfileContent({
    isOwner: Boolean(props.isOwner),
    viewerSession: session,
    profile,
    followed,
  });

  return (
    <View style={{ minHeight: containerHeight }}>
      <WorkFeed
        {...fetcherResult}
        backgroundColor={props.backgroundColor}
        collectionId={props.collectionId}
        containerHeight={containerHeight}
        containerWidth={containerWidth}
        insetBottom={insets.bottom}
        insetTop={insets.top + topNavHeight}
        isModerator={isModeratorAdmin(session)}
        minCols={getMinCols(fetcherResult.works?.length)}
        noResultsContent={
          isViewable ? (
            <NoWorks paddingLeft={paddingLeft} worksType={worksType} />
          ) : (
            <WorksFeedNotViewable followed={followed} onFollow={(id) => void follow(id)} profile={profile} />
          )
        }
        onChangeContainerTop={props.onChangeContainerTop}
        paddingBottom={isViewable ? 200 : 300}
        showPublicationCredit={profile.profileType !== 'organization'}
        workDetailRouteName={props.workDetailRouteName}
      />
    </View>
  );
}

/** A portfolio that is just beginning shows its works large, not as a thumbnail in a corner. */
function getMinCols(workCount = MIN_COLS) {
  return Math.min(MIN_COLS, Math.max(1, workCount));
}

function NoWorks({
  worksType,
  paddingLeft,
}: {
  readonly worksType: ProfileWorkType;
  readonly paddingLeft: number;
}) {
  const { colors } = useTheme();
  const isOfOwner = worksType === 'loved' || worksType === 'private';
  return (
    <View style={{ paddingLeft, paddingRight: 15, paddingBottom: 80 }}>
      <View style={[styles.panel, { backgroundColor: colors.panel0 }]}>
        <Text center color={colors.mutedText} size={16}>
          {t(isOfOwner ? 'noProfileWork' : 'noPublicPhotos')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { minHeight: 300, alignItems: 'center', justifyContent: 'center', padding: 20, borderRadius: 10 },
});
