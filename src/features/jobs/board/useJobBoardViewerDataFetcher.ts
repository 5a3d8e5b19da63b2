import type { ApiClient } from '@/core/api/ApiClient';
import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import type { JobBoardViewerData } from '@/domain/jobs/jobPost';
import { fetchJobPost } from '@/domain/jobs/jobPostApi';
import { fetchPostedJobPosts } from '@/domain/jobs/jobPostListApi';
import { isJobPostLimitedReachForViewer } from '@/domain/jobs/jobPostRules';
import { useRefocused } from '@/navigation/focus';

import type { JobBoardListParams } from './jobBoardApi';

type Viewer = Pick<JobBoardListParams, 'viewerSlug' | 'postedJobPostSlug'>;

/** The viewer's own posts, as far as the board tells of them. */
export async function fetchJobBoardViewerData(
  apiClient: ApiClient,
  { viewerSlug, postedJobPostSlug }: Viewer,
): Promise<Omit<JobBoardViewerData, 'paramsKey'>> {
  const [posted, postedJobPost] = await Promise.all([
    viewerSlug ? fetchOpenPosts(apiClient, viewerSlug) : [],
    fetchJobPost(apiClient, { jobPostSlug: postedJobPostSlug }),
  ]);
  const isHidden = (post: (typeof posted)[number]) =>
    isJobPostLimitedReachForViewer(post) || ['under_review', 'restricted'].includes(post.moderationStatus);
  return { ownHiddenPosts: posted.filter(isHidden), postedPostCount: posted.length, postedJobPost };
}

async function fetchOpenPosts(apiClient: ApiClient, forProfileSlug: string) {
  const page = await fetchPostedJobPosts(apiClient, {
    forProfileSlug,
    includeManagedRepPosts: true,
    statuses: 'open',
    clientStatus: null,
    includeContractCounts: true,
    offset: 0,
    limit: 10,
  });
  return page.data;
}

/** The filters of the board don't change what is the viewer's own, so they don't ask for it again. */
export function useJobBoardViewerDataFetcher({ viewerSlug, postedJobPostSlug }: Viewer) {
  const req = useStoredFetcher<JobBoardViewerData>({
    subject: JSON.stringify({ viewerSlug, postedJobPostSlug }),
    read: ({ jobBoardViewerData: stored }, subject) => (stored?.paramsKey === subject ? stored : null),
    async load(apiClient, subject) {
      const data = await fetchJobBoardViewerData(apiClient, JSON.parse(subject) as Viewer);
      return () => ({ jobBoardViewerData: { paramsKey: subject, ...data } });
    },
  });
  useRefocused(() => void req.refresh());
  return req;
}
