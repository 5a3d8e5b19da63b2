import { normalizeError } from '@/core/errors';

/** The service could not be reached, or Google's: the member can do nothing about it, and goes on without contacts. */
export function isGoogleLoadError(error: unknown): boolean {
  return /idpiframe_initialization_failed|Network Error/.test(normalizeError(error).message);
}
