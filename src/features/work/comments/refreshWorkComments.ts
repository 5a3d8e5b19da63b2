import type { ApiClient } from '@/core/api/ApiClient';
import { createListeners } from '@/core/createListeners';
import { getOwn } from '@/core/store/keyedRecord';
import type { Store } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import type { Comment } from '@/domain/works/comment';
import { fetchWorkComments } from '@/domain/works/workCommentApi';
import { updateWorkStoreState } from '@/domain/works/workStore';

import type { WorkComments } from './useWorkComments';

const latestComments = createListeners<[latest: WorkComments]>();

/** For every list that shows: a sheet may have been closed and opened again since the change began. */
export const onLatestComments = latestComments.subscribe;

interface RefreshParams {
  readonly apiClient: ApiClient;
  readonly store: Store;
  readonly slug: string;
}

/** After a change: the list as the service has it now, and its length wherever the work is shown. */
export async function refreshWorkComments({
  apiClient,
  store,
  slug,
}: RefreshParams): Promise<readonly Comment[]> {
  const latest = await fetchComments(apiClient, { slug });
  latestComments.tell(latest);
  store.setState((state) => countComments(state, latest));
  return latest.comments;
}

export async function fetchComments(
  apiClient: ApiClient,
  { slug }: { readonly slug: string },
): Promise<WorkComments> {
  return { slug, comments: await fetchWorkComments(apiClient, { slug }) };
}

/** Others may have commented since the work was loaded: its count follows the list that stands below it. */
export function countComments(
  state: StoreState,
  { slug, comments }: WorkComments,
): Partial<StoreState> | null {
  const commentCount = comments.length;
  if (getOwn(state.worksBySlug, slug)?.commentCount === commentCount) return null;
  return updateWorkStoreState(state, slug, { commentCount });
}
