import { ApiError, getApiUserErrorCode } from '@/core/api/ApiError';
import { isRecord, isUnauthorizedError } from '@/core/errors';

/** Why a publisher takes no submission from this member now. */
export type StartRefusal = 'closed' | 'notAccepting' | 'blocked';

/** Null for every other failure. */
export function getStartRefusal(error: unknown): StartRefusal | null {
  if (getApiUserErrorCode(error) === 'submissionCategoryClosed') return 'closed';
  const rootError = error instanceof ApiError ? error.rootError : null;
  if (getMessage(rootError).includes('OwnerNoLongerTakingSubmissions')) return 'notAccepting';
  return isUnauthorizedError(error) && getMessage(error).includes('blocked') ? 'blocked' : null;
}

const getMessage = (error: unknown) => (isRecord(error) ? String(error.message) : '');
