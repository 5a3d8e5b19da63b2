import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';

import type { Comment, CommentReaction } from './comment';
import type { WorkSlug } from './workApi';

/** Every comment of a work at once, replies included. */
export function fetchWorkComments(apiClient: ApiClient, { slug }: WorkSlug): Promise<Comment[]> {
  return apiClient.getRequiredRecords<Comment>(apiPath`/v2/works/${slug}/comments`, 'comment');
}

interface AddWorkCommentParams {
  readonly slug: string;
  readonly body: string;
  readonly replyToId: number | null;
}

export async function addWorkComment(
  apiClient: ApiClient,
  { slug, body, replyToId }: AddWorkCommentParams,
): Promise<void> {
  await apiClient.post(apiPath`/v2/works/${slug}/comments`, { body, replyToId });
}

interface CommentKey {
  readonly workSlug: string;
  readonly commentId: number;
}

export async function deleteWorkComment(apiClient: ApiClient, params: CommentKey): Promise<void> {
  await apiClient.delete(apiPath`/v2/works/${params.workSlug}/comments/${params.commentId}`, params);
}

/** Null takes the reaction back. */
export async function setWorkCommentReaction(
  apiClient: ApiClient,
  { workSlug, commentId, reaction }: CommentKey & { readonly reaction: CommentReaction | null },
): Promise<void> {
  await apiClient.post(apiPath`/v2/works/${workSlug}/comments/${commentId}/react`, { reaction });
}
