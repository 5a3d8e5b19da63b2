import { useSession } from '@/core/session/SessionProvider';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';

import { parseApplicantContractListStatus } from '../applied/applicantContractStatus';
import { JobContractForApplicantList } from '../applied/JobContractForApplicantList';
import type { AppliedJobsParams } from '../applied/useAppliedJobs';
import { useOwnProfileSlug } from './useOwnProfileSlug';

/** What the member applied for; the route holds the filters. */
export function AppliedTab(props: Pick<AppliedJobsParams, 'memberSlug' | 'refreshKey'>) {
  const params = useRouteParams();
  const { replaceParams } = useRouter();
  return (
    <JobContractForApplicantList
      {...props}
      forProfileSlug={useOwnProfileSlug()}
      jobPostSlug={readText(params.jobPostSlug)}
      onChangeForProfile={(slug) => replaceParams({ slug })}
      onChangeStatus={(applicantContractStatus) => replaceParams({ applicantContractStatus })}
      onClearFilters={() => replaceParams({ slug: null, jobPostSlug: null, applicantContractStatus: null })}
      status={parseApplicantContractListStatus(params.applicantContractStatus)}
      viewerSession={useSession()}
    />
  );
}
