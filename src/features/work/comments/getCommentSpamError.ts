import { getApiUserErrorCode } from '@/core/api/ApiError';

const SPAM_ERRORS = ['longCommentSpamError', 'shortCommentRateLimitError'] as const;
export type CommentSpamError = (typeof SPAM_ERRORS)[number];

/** Why the service took a comment for spam; null for any other failure. */
export function getCommentSpamError(error: unknown): CommentSpamError | null {
  const code = getApiUserErrorCode(error);
  return SPAM_ERRORS.find((spamError) => spamError === code) ?? null;
}
