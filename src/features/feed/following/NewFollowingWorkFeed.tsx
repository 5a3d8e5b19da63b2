import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { isModeratorAdmin } from '@/domain/profile/permissions';
import { useNavDimensions } from '@/navigation/navDimensions';

import { WorkFeed } from '../WorkFeed';
import { FOLLOWING_CAPTION_HEIGHT, FollowingWorkCaption } from './FollowingWorkCaption';
import type { FollowingWorkFeedProps } from './FollowingWorkFeed';

const GAP = 10;

/** Works of followed members and genres, each with the reason why it is there. */
export function NewFollowingWorkFeed(props: FollowingWorkFeedProps) {
  const { refreshKey, isCategoryFeedScreen, collectionId, coll } = props;
  const session = useSession();
  const { width, height } = useWindowDimensions();
  const { insets, topNavHeight, bottomNavHeight } = useNavDimensions();

  return (
    <View style={styles.feed}>
      <WorkFeed
        {...coll}
        borderRadius={GAP}
        collectionId={collectionId}
        containerHeight={height}
        containerWidth={width - 2 * GAP}
        gap={GAP}
        insetBottom={bottomNavHeight}
        insetTop={insets.top + topNavHeight}
        isModerator={isModeratorAdmin(session)}
        key={refreshKey}
        minCols={2}
        paddingBottom={200}
        renderWorkOverlay={({ work, height: top }) => (
          <FollowingWorkCaption collectionId={collectionId} top={top} work={work} />
        )}
        workDetailRouteName={isCategoryFeedScreen ? 'list-work-detail' : 'feed-work-detail'}
        workFooterHeight={FOLLOWING_CAPTION_HEIGHT}
      />
    </View>
  );
}

const styles = StyleSheet.create({ feed: { paddingLeft: GAP } });
