import type { ApiClient } from '@/core/api/ApiClient';
import type { Store } from '@/core/store/store';

import type { Comment } from '../comment';
import { fetchWorkComments } from '../workCommentApi';
import { updateWorkStoreState } from '../workStore';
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
  store.setState((state) => updateWorkStoreState(state, slug, { commentCount: comments.length }));
  return comments;
}
