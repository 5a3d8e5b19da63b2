import { useFeatureFlag } from '@/core/settings/featureFlags';
import type { Profile } from '@/domain/profile/profile';

import type { WorkFeedProps } from '../WorkFeed';
import { LegacyFollowingWorkFeed } from './LegacyFollowingWorkFeed';
import { NewFollowingWorkFeed } from './NewFollowingWorkFeed';

export interface FollowingWorkFeedProps {
  /** The member whose feed it is. */
  readonly viewingProfile: Profile;
  readonly revalidate: boolean;
  /** A new text loads the feed anew. */
  readonly refreshKey: string | null;
  readonly isCategoryFeedScreen: boolean;
  readonly collectionId: string;
  /** The feed's works as the screen fetched them. */
  readonly coll: Pick<
    WorkFeedProps,
    'works' | 'entriesBySlug' | 'focusedSlug' | 'stale' | 'error' | 'loading' | 'fetchMore'
  >;
}

/** What the members and genres that somebody follows bring. */
export function FollowingWorkFeed(props: FollowingWorkFeedProps) {
  const isBlended = useFeatureFlag('experimentalFeeds');
  return isBlended ? <NewFollowingWorkFeed {...props} /> : <LegacyFollowingWorkFeed {...props} />;
}
