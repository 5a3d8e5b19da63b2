import { useSession } from '@/core/session/SessionProvider';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';

import { parseApplicantContractListStatus } from '../applied/applicantContractStatus';
import { JobContractForApplicantList } from '../applied/JobContractForApplicantList';
import { useOwnProfileSlug } from './useOwnProfileSlug';

/** What the member applied for; the route holds the filters. */
export function AppliedTab({ refreshKey }: { readonly refreshKey: string }) {
  const params = useRouteParams();
  const { replaceParams } = useRouter();
  return (
    <JobContractForApplicantList
      forProfileSlug={useOwnProfileSlug()}
      jobPostSlug={readText(params.jobPostSlug)}
      onChangeForProfile={(slug) => replaceParams({ slug })}
      onChangeStatus={(applicantContractStatus) => replaceParams({ applicantContractStatus })}
      onClearFilters={() => replaceParams({ slug: null, jobPostSlug: null, applicantContractStatus: null })}
      refreshKey={refreshKey}
      status={parseApplicantContractListStatus(params.applicantContractStatus)}
      viewerSession={useSession()}
    />
  );
}
