import { useFetcher } from '@/core/requests/useFetcher';
import type { RequestActions, RequestState } from '@/core/requests/useRequestReducer';
import { useStore } from '@/core/store/store';
import type { Comment } from '@/domain/works/comment';

import { fetchCountedComments } from './refreshWorkComments';

export interface WorkComments {
  /** The work that they belong to. */
  readonly slug: string;
  readonly comments: readonly Comment[];
}

export type WorkCommentsRequest = RequestState<WorkComments>;
export type WorkCommentsActions = RequestActions<WorkComments>;

/** The comments of one work, then what changes them and what loads them again. */
export function useWorkComments(
  slug: string,
): [req: WorkCommentsRequest, actions: WorkCommentsActions, reload: () => Promise<void>] {
  const { req, actions, refresh } = useFetcher(fetchCountedComments, { slug, store: useStore() });
  const reload = () => {
    actions.reset();
    return refresh();
  };
  return [{ ...req, error: req.loading ? null : req.error }, actions, reload];
}
