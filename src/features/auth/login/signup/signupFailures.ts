import { isRecord } from '@/core/errors';
import type { Session } from '@/core/session/session';
import { reportError } from '@/core/tracking/reportError';
import { trackEvent } from '@/core/tracking/tracking';

/** Says what the visitor left out or got wrong. Its message is meant for them, and nobody else needs to know. */
export class SignupError extends Error {
  override readonly name = 'SignupError';
}

interface FailedSignup {
  readonly session?: Session | null;
  readonly error: unknown;
  readonly method: string;
}

/** Takes note of a signup that failed. What the visitor sees of it is up to the caller. */
export function handleFailedSignup({ session, error, method }: FailedSignup) {
  const { name, message } = isRecord(error) ? error : {};
  const hasWords = typeof name === 'string' && typeof message === 'string' && name && message;
  const text = hasWords ? `${name}: ${message}` : 'Unknown error';
  void trackEvent(session ?? {}, { type: 'failedSignup', data: { error: text, method } });
  if (isRecord(error) && name !== 'SignupError') reportError(error, { extra: { method } });
}
