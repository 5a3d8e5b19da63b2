import { StyleSheet } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { t, type TextKey } from '@/core/texts/translations';
import { JOB_CONTRACTS } from '@/domain/jobs/jobContractApi';
import { JOB_POSTS } from '@/domain/jobs/jobPostApi';
import { fetchAppliedJobPosts, fetchPostedJobPosts } from '@/domain/jobs/jobPostListApi';
import type { Profile, ProfileSlug } from '@/domain/profile/profile';
import { getMemberJobsRoute } from '@/navigation/routeHelpers';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminPanel } from '../displays/AdminPanel';

/** How many jobs the profile posted, and how many it applied for. */
export function AdminSidebarJobsInfo({ profile }: { readonly profile: Pick<Profile, 'slug'> }) {
  const { slug } = profile;
  const posted = useFetcher(countPostedJobs, { slug }, { about: JOB_POSTS }).req.data;
  const applied = useFetcher(countAppliedJobs, { slug }, { about: JOB_CONTRACTS }).req.data;
  return (
    <AdminPanel>
      <JobCount count={posted} words="postCount" slug={slug} tab="posted" />
      <JobCount count={applied} words="receivedApplicationCount" slug={slug} tab="applied" />
    </AdminPanel>
  );
}

interface JobCountProps extends ProfileSlug {
  readonly tab: 'posted' | 'applied';
  /** Null while it is unknown. */
  readonly count: number | null;
  readonly words: TextKey;
}

function JobCount({ tab, slug, count, words }: JobCountProps) {
  const { colors } = useTheme();
  return (
    <Link {...getMemberJobsRoute({ memberSlug: slug, tab })} style={styles.count}>
      <Text>
        {count === null ? (
          ' '
        ) : (
          <>
            {`${t(words, { count })} `}
            <ChevronRightIcon color={colors.fg} size={10} />
          </>
        )}
      </Text>
    </Link>
  );
}

const styles = StyleSheet.create({ count: { minHeight: 44, justifyContent: 'center' } });

/** Only the totals count, so one page of the list is enough. */
const FIRST_PAGE = { includeManagedRepPosts: true, statuses: null, offset: 0, limit: 10 } as const;

async function countPostedJobs(apiClient: ApiClient, { slug }: ProfileSlug): Promise<number | null> {
  const query = { ...FIRST_PAGE, forProfileSlug: slug, clientStatus: null, includeContractCounts: true };
  return (await fetchPostedJobPosts(apiClient, query)).total;
}

async function countAppliedJobs(apiClient: ApiClient, { slug }: ProfileSlug): Promise<number | null> {
  return (await fetchAppliedJobPosts(apiClient, { ...FIRST_PAGE, forProfileSlug: slug })).total;
}
