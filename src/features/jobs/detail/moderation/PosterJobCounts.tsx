import { StyleSheet, View } from 'react-native';

import { useFetcher } from '@/core/requests/useFetcher';
import { t, type TextKey } from '@/core/texts/translations';
import { JOB_POSTS } from '@/domain/jobs/jobPostApi';
import { fetchAppliedJobPosts, fetchPostedJobPosts } from '@/domain/jobs/jobPostListApi';
import { getMemberJobsRoute } from '@/navigation/routeHelpers';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { Link } from '@/ui/navigation/Link';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** How much a poster has to do with jobs. */
export function PosterJobCounts({ posterSlug }: { readonly posterSlug: string }) {
  const ofPoster = {
    forProfileSlug: posterSlug,
    includeManagedRepPosts: true,
    statuses: null,
    offset: 0,
    limit: 10,
  };
  const posted = useFetcher(
    fetchPostedJobPosts,
    { ...ofPoster, clientStatus: null, includeContractCounts: true },
    { about: JOB_POSTS },
  );
  const applied = useFetcher(fetchAppliedJobPosts, ofPoster);

  return (
    <EvenlySplitRow spacer={10}>
      <CountLink count={posted.req.data?.total} label="postsTotal" slug={posterSlug} tab="posted" />
      <CountLink count={applied.req.data?.total} label="applicationsTotal" slug={posterSlug} tab="applied" />
    </EvenlySplitRow>
  );
}

interface CountLinkProps {
  readonly tab: 'posted' | 'applied';
  readonly slug: string;
  readonly label: TextKey;
  readonly count: number | null | undefined;
}

function CountLink({ tab, slug, label, count }: CountLinkProps) {
  const { colors } = useTheme();
  return (
    <Link {...getMemberJobsRoute({ memberSlug: slug, tab })} hitSlop={10}>
      <View style={styles.link}>
        <Text color={colors.slightlyMuted} style={styles.text}>
          {typeof count === 'number' ? t(label, { count }) : ' '}
        </Text>
        <ChevronRightIcon color={colors.muted} size={10} />
      </View>
    </Link>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { flexShrink: 1 },
});
