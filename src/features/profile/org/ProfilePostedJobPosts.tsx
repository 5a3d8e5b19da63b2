import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { fetchPostedJobPosts } from '@/domain/jobs/jobPostListApi';
import { getJobPostRoute } from '@/domain/jobs/jobPostRoute';
import { isJobPostOver } from '@/domain/jobs/jobPostRules';
import { getJobPostTitle } from '@/domain/jobs/jobPostTitle';
import { useJobPostListFetcher } from '@/domain/jobs/useJobPostListFetcher';
import type { Profile } from '@/domain/profile/profile';
import { JobPostCardInfo } from '@/features/people/cards/JobPostCardInfo';
import { usePageRefresh } from '@/navigation/usePageRefresh';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { JobBoardIcon } from '@/ui/icons/JobBoardIcon';
import { useRoomAbove } from '@/ui/lists/useRoomAbove';
import { Link } from '@/ui/navigation/Link';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { Heading } from '@/ui/theme/Heading';
import { useTheme } from '@/ui/theme/themes';

const SPACE_BELOW_CARDS = 15;

interface ProfilePostedJobPostsProps {
  readonly profile: Pick<Profile, 'slug'>;
  /** Where the caller has them, also when there are none. */
  readonly initialJobPosts?: readonly JobPost[];
  readonly paddingLeft?: number;
  readonly paddingRight?: number;
  readonly paddingTop?: number;
  readonly paddingBottom?: number;
  /** What stands below. It loads at once, and shows when it is known whether there are any jobs. */
  readonly children?: ReactNode;
}

/** The open jobs that a profile offers. */
export function ProfilePostedJobPosts(props: ProfilePostedJobPostsProps) {
  const { profile, initialJobPosts } = props;
  const fetched = useOpenPosts(profile.slug, { enabled: !initialJobPosts });
  const posts = initialJobPosts ?? fetched.posts;
  const { isShown, isWaiting } = useRoomAbove({
    isLoading: fetched.isLoading,
    hasContent: posts && posts.length > 0,
  });

  return (
    <>
      {posts && isShown ? <PostRow {...props} posts={posts} /> : null}
      {isWaiting ? (
        <View style={styles.waiting}>
          <Spinner2 timeout={500} />
        </View>
      ) : null}
      {props.children ? <View style={isWaiting && styles.hidden}>{props.children}</View> : null}
    </>
  );
}

interface PostRowProps extends Omit<ProfilePostedJobPostsProps, 'profile' | 'initialJobPosts' | 'children'> {
  readonly posts: readonly JobPost[];
}

function PostRow({ posts, paddingLeft = 0, paddingRight = 0, paddingTop, paddingBottom = 0 }: PostRowProps) {
  const { colors, isMobile } = useTheme();
  return (
    <View style={{ paddingTop, paddingBottom: Math.max(0, paddingBottom - SPACE_BELOW_CARDS) }}>
      <View style={[styles.heading, { paddingHorizontal: paddingLeft, marginBottom: isMobile ? 10 : 15 }]}>
        <JobBoardIcon color={colors.fg} size={20} />
        <Heading size={16}>{t('jobPosts')}</Heading>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <View style={[styles.row, { paddingLeft, paddingRight }]}>
          {posts.map((post) => (
            <JobPostBox key={post.slug} post={post} />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

function useOpenPosts(slug: string, { enabled }: { readonly enabled: boolean }) {
  const apiClient = useApiClient();
  const { req, refresh } = useJobPostListFetcher({
    collectionType: 'posted',
    // A list that the caller brought must not be mistaken for the profile's own.
    forProfileSlug: enabled ? slug : null,
    query: { status: 'open' },
    staleWhileRevalidate: true,
    manualRefresh: !enabled,
    fetchPage: ({ offset, limit }) =>
      fetchPostedJobPosts(apiClient, {
        forProfileSlug: slug,
        includeManagedRepPosts: false,
        clientStatus: null,
        statuses: 'open',
        includeContractCounts: false,
        offset,
        limit,
      }),
  });
  usePageRefresh(() => enabled && !req.loading && refresh());
  return {
    posts: req.data && req.data.filter((post) => !isJobPostOver(post)),
    isLoading: req.loading,
  };
}

function JobPostBox({ post }: { readonly post: JobPost }) {
  const { colors, theme } = useTheme();
  const look = {
    borderColor: colors.darkDivider,
    backgroundColor: theme === 'dark' ? colors.panel0 : undefined,
  };
  return (
    <Link accessibilityLabel={getJobPostTitle(post)} {...getJobPostRoute(post)} style={[styles.card, look]}>
      <JobPostCardInfo post={post} showPoster={false} size="small" verticalLayout />
    </Link>
  );
}

const styles = StyleSheet.create({
  waiting: {
    position: 'absolute',
    width: '100%',
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
  },
  hidden: { opacity: 0 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  row: { flexDirection: 'row', gap: 10, paddingBottom: SPACE_BELOW_CARDS },
  card: { width: 260, padding: 15, borderWidth: 1, borderRadius: 10 },
});
