import { useApiClient } from '@/core/AppContext';
import { getViewerProfile, type Session } from '@/core/session/session';
import type { JobPostClientStatus, JobPostStatus } from '@/core/vocabulary/enums';
import type { JobPost } from '@/domain/jobs/jobPost';
import { fetchPostedJobPosts, type JobPostListPage } from '@/domain/jobs/jobPostListApi';
import { parseJobPostListMetadata } from '@/domain/jobs/jobPostListMetadata';
import { useJobPostListFetcher } from '@/domain/jobs/useJobPostListFetcher';
import { useRefreshOnNews } from '@/member/news/useRefreshOnNews';

export interface PostedJobPostsParams {
  readonly viewerSession: Session;
  /** Whom our team looks at; without it, the viewer. */
  readonly memberSlug?: string | null;
  /** One profile of theirs; null adds those of their organisations. */
  readonly forProfileSlug: string | null;
  readonly status: JobPostStatus | null;
  readonly clientStatus: JobPostClientStatus | null;
  readonly refreshKey: string;
}

const NO_POSTS: JobPostListPage = {
  data: [],
  total: 0,
  complete: true,
  metadata: parseJobPostListMetadata(null),
};

/** What a client has posted, the latest news first, kept up to date while it is in front. */
export function usePostedJobPosts(params: PostedJobPostsParams) {
  const { viewerSession, status, clientStatus, refreshKey } = params;
  const apiClient = useApiClient();
  const viewer = getViewerProfile(viewerSession);
  const forProfileSlug = params.forProfileSlug ?? params.memberSlug ?? viewer?.slug ?? null;
  const includeManagedRepPosts = !params.forProfileSlug;

  const { req, metadata, ...list } = useJobPostListFetcher({
    collectionType: 'posted',
    forProfileSlug,
    query: { status, clientStatus, includeManagedRepPosts },
    refreshKey,
    staleWhileRevalidate: true,
    fetchPage: async ({ offset, limit }) =>
      forProfileSlug
        ? fetchPostedJobPosts(apiClient, {
            forProfileSlug,
            includeManagedRepPosts,
            clientStatus,
            statuses: status,
            includeContractCounts: true,
            offset,
            limit,
          })
        : NO_POSTS,
  });
  useRefreshOnNews({ viewerId: viewer?.id ?? null, about: 'jobs' }, () => void list.refresh());

  const posts = req.data && [...req.data].sort((a, b) => getActivityDate(b) - getActivityDate(a));
  return { ...list, req: { ...req, data: posts }, counts: parseJobPostListMetadata(metadata) };
}

const getActivityDate = ({ dateLastApplicantActivity, openDate, dateCreated }: JobPost) =>
  dateLastApplicantActivity ?? openDate ?? dateCreated;
