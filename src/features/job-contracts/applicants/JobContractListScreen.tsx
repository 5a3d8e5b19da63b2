import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { getCleanJobPostSlug } from '@/domain/jobs/jobPostRoute';
import { useJobPostFetcher } from '@/domain/jobs/useJobPostFetcher';
import { TopNavSpacer } from '@/navigation/navDimensions';
import { readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Nav } from '@/ui/navigation/Nav';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';
import { UnseenText } from '@/ui/theme/UnseenText';

import { JobPostHeaderForClient } from '../detail/JobContractHeader';
import { ApplicantList } from './ApplicantList';
import { useApplicantFilters } from './useApplicantFilters';

/** Everyone who applied for a job, for its client. */
export function JobContractListScreen() {
  const params = useRouteParams();
  const jobPostSlug = getCleanJobPostSlug(readText(params.jobPostSlug));
  if (!jobPostSlug) throw new InvariantError('Missing job post slug');

  const post = useJobPostFetcher({ jobPostSlug });
  const { refreshKey, ...filters } = useApplicantFilters();
  const { status, tab } = filters;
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

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav touchThrough />
        <UnseenText accessibilityRole="header">{t('applicants')}</UnseenText>
        <TopNavSpacer subnav={!post.data} />
        <LoadingContent
          onRetry={post.refresh}
          req={{ data: post.data, error: post.data ? null : post.error }}
          style={styles.list}
        >
          {(jobPost) => (
            <>
              <JobPostHeaderForClient jobPost={jobPost} />
              {refreshKey ? <ApplicantList {...filters} post={jobPost} refreshKey={refreshKey} /> : null}
            </>
          )}
        </LoadingContent>
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg }, list: { flex: 1 } });
