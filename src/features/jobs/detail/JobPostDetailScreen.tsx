import { useEffect } from 'react';

import { useApiClient } from '@/core/AppContext';
import { InvariantError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { trackContentView } from '@/core/tracking/tracking';
import { getCleanJobPostSlug } from '@/domain/jobs/jobPostRoute';
import { useUnfinishedOnboardingCheck } from '@/member/login/useUnfinishedOnboardingCheck';
import { readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { ScreenTheme } from '@/ui/theme/themes';

import { JobPostContentLoader } from './JobPostContentLoader';

/** A job: what it is about, what it pays, and the way to apply. */
export function JobPostDetailScreen() {
  const { slug, showTips } = useRouteParams();
  const jobPostSlug = getCleanJobPostSlug(readText(slug));
  if (!jobPostSlug) throw new InvariantError('Missing job post slug');

  const apiClient = useApiClient();
  useUnfinishedOnboardingCheck();
  useTrackPageView({ title: t('jobPost'), contentGroup: 'jobs', eventType: 'viewedJobPostDetail' }, [
    jobPostSlug,
  ]);
  useEffect(() => {
    void trackContentView(apiClient, { contentType: 'jobPost', slug: jobPostSlug });
  }, [apiClient, jobPostSlug]);

  return (
    <ScreenTheme type="dark">
      <JobPostContentLoader
        initialShowingClientTips={readText(showTips) === 'true'}
        jobPostSlug={jobPostSlug}
      />
    </ScreenTheme>
  );
}
