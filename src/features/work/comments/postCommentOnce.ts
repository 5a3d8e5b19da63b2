import type { ApiClient } from '@/core/api/ApiClient';
import { isUnanswered } from '@/core/api/ApiError';
import { sendWish } from '@/core/requests/sendWish';

import type { Comment } from '../comment';
import { addWorkComment } from '../workCommentApi';
import type { UnsentComment } from './unsentComments';

interface PostParams {
  readonly apiClient: ApiClient;
  readonly slug: string;
  readonly body: string;
  readonly replyToId: number | null;
  readonly unsent: UnsentComment;
  /** Those that stand there before it. */
  readonly comments: readonly Comment[];
  /** Loads and shows them as they are now. */
  readonly refresh: () => Promise<readonly Comment[]>;
}

/** Posts a comment. One whose answer got lost may stand there already, and is not posted again. */
export async function postCommentOnce(params: PostParams): Promise<void> {
  const { apiClient, slug, body, replyToId, unsent, comments, refresh } = params;
  if (unsent.isLost({ body, replyToId }) && unsent.findLost(await refresh())) return;

  try {
    await addWorkComment(apiClient, { slug, body, replyToId });
  } catch (error) {
    if (!isUnanswered(error)) throw error;

    unsent.markLost({ body, replyToId, earlierComments: comments });
    let isFound = false;
    // Without a network it goes on looking; the member has the text back meanwhile.
    await sendWish(`find-comment/${slug}`, {
      async send() {
        isFound = unsent.findLost(await refresh());
      },
    });
    if (!isFound) throw error;
  }
}
