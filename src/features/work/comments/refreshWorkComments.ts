import type { ApiClient } from '@/core/api/ApiClient';
import { getOwn } from '@/core/store/keyedRecord';
import type { Store } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import type { Comment } from '@/domain/works/comment';
import { fetchWorkComments } from '@/domain/works/workCommentApi';
import { updateWorkStoreState } from '@/domain/works/workStore';

import type { WorkCommentsActions } from './useWorkComments';

interface RefreshParams {
  readonly apiClient: ApiClient;
  readonly store: Store;
  readonly slug: string;
  readonly commentsReqActions: WorkCommentsActions;
}

/** After a change: the list as the service has it now, and its length wherever the work is shown. */
export async function refreshWorkComments(params: RefreshParams): Promise<readonly Comment[]> {
  const { apiClient, store, slug, commentsReqActions } = params;
  const comments = await fetchWorkComments(apiClient, { slug });
  commentsReqActions.success({ slug, comments });
  store.setState((state) => countComments(state, slug, comments));
  return comments;
}

/** Others may have commented since the work was loaded: its count follows the list that stands below it. */
export function countComments(
  state: StoreState,
  slug: string,
  { length: commentCount }: readonly Comment[],
): Partial<StoreState> | null {
  if (getOwn(state.worksBySlug, slug)?.commentCount === commentCount) return null;
  return updateWorkStoreState(state, slug, { commentCount });
}
