import { useSession } from '@/core/session/SessionProvider';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';

import { useDeleteJobPostDraft } from '../client/useDeleteJobPostDraft';
import { JobPostForClientList } from '../posted/JobPostForClientList';
import { parseJobPostClientStatus, parseJobPostStatus } from '../posted/jobPostStatusFilter';
import type { PostedJobPostsParams } from '../posted/usePostedJobPosts';
import { useOwnProfileSlug } from './useOwnProfileSlug';

interface PostedTabProps extends Pick<PostedJobPostsParams, 'memberSlug' | 'refreshKey'> {
  readonly onRefresh: () => void;
}

/** The jobs that the member has posted; the route holds the filters. */
export function PostedTab({ onRefresh, ...props }: PostedTabProps) {
  const params = useRouteParams();
  const { replaceParams } = useRouter();
  const deleteDraft = useDeleteJobPostDraft();

  return (
    <JobPostForClientList
      {...props}
      clientStatus={parseJobPostClientStatus(params.jobPostClientStatus)}
      forProfileSlug={useOwnProfileSlug()}
      onChangeForProfile={(slug) => replaceParams({ slug })}
      onChangeStatus={(jobPostStatus) => replaceParams({ jobPostStatus })}
      onClearFilters={() => replaceParams({ slug: null, jobPostClientStatus: null, jobPostStatus: null })}
      onDeleteDraft={(post) => void deleteDraft(post).then(onRefresh)}
      status={parseJobPostStatus(params.jobPostStatus)}
      viewerSession={useSession()}
    />
  );
}
