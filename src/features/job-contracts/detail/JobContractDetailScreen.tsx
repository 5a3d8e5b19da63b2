import { InvariantError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { getCleanJobPostSlug } from '@/domain/jobs/jobPostRoute';
import { useUnfinishedOnboardingCheck } from '@/member/login/useUnfinishedOnboardingCheck';
import { readNumber, readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { ScreenTheme } from '@/ui/theme/themes';

import { JobContractLoader } from './JobContractLoader';

/** One application for a job, on both sides of it. */
export function JobContractDetailScreen() {
  const params = useRouteParams();
  const jobPostSlug = getCleanJobPostSlug(readText(params.jobPostSlug));
  if (!jobPostSlug) throw new InvariantError('Missing job post slug');

  const contractId = readNumber(params.contractId) || null;
  useUnfinishedOnboardingCheck();
  useTrackPageView({ title: t('proposalTab'), contentGroup: 'jobs', eventType: 'viewedJobContractDetail' }, [
    jobPostSlug,
    contractId,
  ]);

  return (
    <ScreenTheme type="dark">
      <JobContractLoader contractId={contractId} jobPostSlug={jobPostSlug} />
    </ScreenTheme>
  );
}
