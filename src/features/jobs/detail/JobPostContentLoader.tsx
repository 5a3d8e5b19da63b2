import { StyleSheet, View } from 'react-native';

import { isGoneError } from '@/core/errors';
import { useSession } from '@/core/session/SessionProvider';
import { canViewJobPost } from '@/domain/jobs/jobPostRules';
import { useJobPostFetcher } from '@/domain/jobs/useJobPostFetcher';
import { useRefocused } from '@/navigation/focus';
import { BottomNavSpacer, TopNavSpacer } from '@/navigation/navDimensions';
import { getJobBoardRoute } from '@/navigation/routeHelpers';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Nav } from '@/ui/navigation/Nav';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { useTheme } from '@/ui/theme/themes';

import { JobPostRefreshContext } from './description/JobPostRefreshContext';
import { JobPostNav } from './header/JobPostNav';
import { JobPostContent } from './JobPostContent';

interface JobPostContentLoaderProps {
  readonly jobPostSlug: string;
  readonly initialShowingClientTips: boolean;
}

/** The frame of a job post's page, and what stands in it until the post is there. */
export function JobPostContentLoader({ jobPostSlug, initialShowingClientTips }: JobPostContentLoaderProps) {
  const session = useSession();
  const { colors } = useTheme();
  const { data, error, refresh } = useJobPostFetcher({ jobPostSlug });
  // What the service no longer shows to this member makes room; any other failure leaves it in sight.
  const jobPost = isGoneError(error) ? null : data;
  const onRefresh = () => refresh();
  useRefocused(onRefresh);

  return (
    <JobPostRefreshContext value={{ refresh: onRefresh }}>
      <View style={[styles.screen, { backgroundColor: colors.bg }]}>
        {jobPost ? (
          <JobPostNav jobPost={jobPost} onRefresh={onRefresh} />
        ) : (
          <Nav backFallbackRoute={getJobBoardRoute({ refreshKey: null })} bg={colors.bg} />
        )}
        <WindowScrollView
          id="window"
          keyboardDismissMode="interactive"
          keyboardShouldPersistTaps="handled"
          restoreScrollKey={jobPostSlug}
          showRestoredScrollHeight
          showsVerticalScrollIndicator
        >
          <TopNavSpacer />
          {jobPost && canViewJobPost(jobPost, session) ? (
            <JobPostContent
              initialShowingClientTips={initialShowingClientTips}
              jobPost={jobPost}
              onRefresh={onRefresh}
            />
          ) : null}
          {jobPost ? null : (
            <LoadingContent req={{ data: null, error, refresh }} style={styles.waiting}>
              {() => null}
            </LoadingContent>
          )}
          <View style={styles.end} />
          <BottomNavSpacer />
        </WindowScrollView>
      </View>
    </JobPostRefreshContext>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  waiting: { minHeight: 200 },
  end: { height: 100 },
});
