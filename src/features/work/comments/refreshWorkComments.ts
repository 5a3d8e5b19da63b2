import type { ApiClient } from '@/core/api/ApiClient';
import { getOwn } from '@/core/store/keyedRecord';
import type { Store } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import type { Comment } from '@/domain/works/comment';
import { fetchWorkComments } from '@/domain/works/workCommentApi';
import { updateWorkStoreState } from '@/domain/works/workStore';

import type { WorkComments, WorkCommentsActions } from './useWorkComments';

interface RefreshParams {
  readonly apiClient: ApiClient;
  readonly store: Store;
  readonly slug: string;
  readonly commentsReqActions: WorkCommentsActions;
}

/** After a change: the list as the service has it now. */
export async function refreshWorkComments(params: RefreshParams): Promise<readonly Comment[]> {
  const latest = await fetchCountedComments(params.apiClient, params);
  params.commentsReqActions.success(latest);
  return latest.comments;
}

/** The comments of a work, whose number then shows wherever the work does. */
export async function fetchCountedComments(
  apiClient: ApiClient,
  { store, slug }: Pick<RefreshParams, 'store' | 'slug'>,
): Promise<WorkComments> {
  const comments = await fetchWorkComments(apiClient, { slug });
  store.setState((state) => countComments(state, slug, comments));
  return { slug, comments };
}

/** Others may have commented since the work was loaded: its count follows the list that stands below it. */
function countComments(
  state: StoreState,
  slug: string,
  { length: commentCount }: readonly Comment[],
): Partial<StoreState> | null {
  if (getOwn(state.worksBySlug, slug)?.commentCount === commentCount) return null;
  return updateWorkStoreState(state, slug, { commentCount });
}
