import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { fetchPostedJobPosts } from '@/domain/jobs/jobPostListApi';
import { getJobPostRoute } from '@/domain/jobs/jobPostRoute';
import { getJobPostTitle } from '@/domain/jobs/jobPostTitle';
import { getCleanProfileName } from '@/domain/profile/profileNames';
import { JobPostCardInfo } from '@/features/people/cards/JobPostCardInfo';
import { useRefocused } from '@/navigation/focus';
import { Link } from '@/ui/navigation/Link';
import { Heading } from '@/ui/theme/Heading';
import { useTheme } from '@/ui/theme/themes';

interface JobPostOtherPostsProps {
  readonly jobPost: JobPost;
  /** A new one loads the posts again. */
  readonly refreshKey: number;
  /** Stands above the heading, when there is one. */
  readonly introContent?: ReactNode;
}

/** What else the poster of a job is looking for. */
export function JobPostOtherPosts({ jobPost, refreshKey, introContent }: JobPostOtherPostsProps) {
  const { colors } = useTheme();
  const { posterProfile: poster } = jobPost;
  // The latest answer alone: a job that was closed meanwhile must not stay on offer.
  const { req, refresh } = useFetcher(fetchOpenPosts, { slug: poster.slug, refreshKey });
  useRefocused(() => void refresh());

  const posts = (req.data ?? []).filter(({ id }) => id !== jobPost.id);
  if (posts.length === 0) return null;

  const look = { borderColor: colors.darkDivider, backgroundColor: colors.panel0 };
  return (
    <View>
      {introContent}
      <Heading>{t('morePostsFrom', { name: getCleanProfileName(poster) })}</Heading>
      <View style={styles.posts}>
        {posts.map((post) => (
          <Link
            accessibilityLabel={getJobPostTitle(post)}
            key={post.slug}
            {...getJobPostRoute(post)}
            style={[styles.post, look]}
          >
            <JobPostCardInfo post={post} showPoster={false} size="small" />
          </Link>
        ))}
      </View>
    </View>
  );
}

interface OpenPostsParams {
  readonly slug: string;
  readonly refreshKey: number;
}

async function fetchOpenPosts(apiClient: ApiClient, { slug }: OpenPostsParams): Promise<readonly JobPost[]> {
  const page = await fetchPostedJobPosts(apiClient, {
    forProfileSlug: slug,
    includeManagedRepPosts: false,
    clientStatus: null,
    statuses: 'open',
    includeContractCounts: false,
    offset: 0,
    limit: 20,
  });
  return page.data;
}

const styles = StyleSheet.create({
  posts: { gap: 20, marginTop: 20 },
  post: { padding: 15, borderWidth: 1, borderRadius: 10 },
});
