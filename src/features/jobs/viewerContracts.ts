import { getOwn } from '@/core/store/keyedRecord';
import type { StoreState } from '@/core/store/storeState';
import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import { addJobPostToStoreState } from '@/domain/jobs/jobPostStore';

/** Shows on the post, wherever it stands, what the viewer has begun or given up. */
export function changeViewerContracts(
  state: StoreState,
  jobPost: JobPost,
  change: (contracts: readonly JobContract[]) => readonly JobContract[],
) {
  const latest = getOwn(state.jobPostsBySlug, jobPost.slug) ?? jobPost;
  return addJobPostToStoreState(state, { ...latest, viewerContracts: change(latest.viewerContracts) });
}
