import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { useSession } from '@/core/session/SessionProvider';
import { isSupportAdmin } from '@/domain/profile/permissions';
import { useJobPostFetcher } from '@/features/jobs/contract/useJobPostFetcher';
import {
  parseJobContractClientStatus,
  parseJobContractModerationStatus,
} from '@/features/jobs/jobContractRules';
import { getCleanJobPostSlug } from '@/features/jobs/jobPostRoute';
import { TopNavSpacer } from '@/navigation/navDimensions';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Nav } from '@/ui/navigation/Nav';
import { LoadingContent } from '@/ui/theme/LoadingContent';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { parseClientContractListStatus } from './applicantFilters';
import { ApplicantList } from './ApplicantList';

/** Everyone who applied for a job, for its client. */
export function JobContractListScreen() {
  const params = useRouteParams();
  const router = useRouter();
  const session = useSession();
  const jobPostSlug = getCleanJobPostSlug(readText(params.jobPostSlug));
  if (!jobPostSlug) throw new InvariantError('Missing job post slug');

  const post = useJobPostFetcher({ jobPostSlug });
  const refreshKey = params.refreshKey ? readText(params.refreshKey) : null;
  const status = parseClientContractListStatus(params.clientContractStatus);
  const tab = parseJobContractClientStatus(params.clientStatus);
  const moderationStatus = isSupportAdmin(session)
    ? parseJobContractModerationStatus(params.moderationStatus)
    : 'approved';
  useTrackPageView(
    {
      title: 'Contract List',
      contentGroup: 'jobs',
      eventType: 'viewedContractList',
      data: {
        jobPostSlug,
        ...(status && { clientContractStatus: status }),
        ...(tab && { clientStatus: tab }),
      },
    },
    [jobPostSlug, status, tab],
  );

  const refresh = () => router.replaceParams({ refreshKey: Date.now() });
  const startRefreshed = useEffectEvent(refresh);
  useEffect(() => {
    if (refreshKey === null) startRefreshed();
  }, [refreshKey]);

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav bg={darkColors.bg} />
        <TopNavSpacer />
        <LoadingContent
          onRetry={post.refresh}
          req={{ data: post.data, error: post.data ? null : post.error }}
          style={styles.list}
        >
          {(jobPost) =>
            refreshKey ? (
              <ApplicantList
                moderationStatus={moderationStatus}
                onChangeStatus={(clientContractStatus) => router.replaceParams({ clientContractStatus })}
                onChangeTab={(clientStatus) => {
                  if (clientStatus === tab) refresh();
                  else router.replaceParams({ clientStatus });
                }}
                onClear={() => router.replaceParams({ clientContractStatus: null, clientStatus: null })}
                onRefresh={refresh}
                post={jobPost}
                refreshKey={refreshKey}
                status={status}
                tab={tab}
              />
            ) : null
          }
        </LoadingContent>
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg }, list: { flex: 1 } });
