/** Marks a broken assumption of the app itself, never a failure of the member or the service. */
export class InvariantError extends Error {
  override readonly name = 'InvariantError';
}

/** True for every non-null object: lists, errors and events too. */
export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}

export function isThenable(value: unknown): value is PromiseLike<unknown> {
  return (
    (isRecord(value) || typeof value === 'function') && 'then' in value && typeof value.then === 'function'
  );
}

/** Gives an error for anything that was thrown; an error passes unchanged. */
export function normalizeError(value: unknown): Error {
  if (value instanceof Error) return value;

  const message = isRecord(value) ? value.message : value;
  const error = new Error(message === undefined || message === '' ? 'Unknown error' : describe(message));
  if (isRecord(value) && typeof value.name === 'string') error.name = value.name;
  return error;
}

/** The service no longer shows the record to this member: deleted, or taken out of their sight. */
export function isGoneError(error: unknown): boolean {
  return isUnauthorizedError(error) || isNotFoundError(error);
}

export function isNotFoundError(error: unknown): boolean {
  return isRecord(error) && error.name === 'ApiNotFoundError';
}

export function isUnauthorizedError(error: unknown): boolean {
  return isRecord(error) && error.name === 'ApiUnauthorizedError';
}

function describe(value: unknown): string {
  // Objects are not written out: what was thrown may hold a member's data.
  return isRecord(value) ? 'An object was thrown' : String(value);
}

/** An error of the realtime connection that is worth a report. */
class PusherError extends Error {
  override readonly name = 'PusherError';

  constructor(text: string) {
    super(`Pusher error: ${text}`);
  }
}

/** Lost connections, which come back by themselves. */
const EXPECTED_PUSHER_CODES = new Set([1006, 4009, 4200, 4201]);

export function isPusherErrorData(value: unknown): value is Record<string, unknown> & { type: string } {
  if (!isRecord(value)) return false;
  if (value.type === 'PusherError' || value.type === 'WebSocketError') return true;
  return value.type === 'error' && typeof WebSocket === 'function' && value.target instanceof WebSocket;
}

/** Makes an error of what the realtime connection reported; null when nobody needs to know. */
export function parsePusherError(
  value: unknown,
): { error: PusherError; opts: { extra: Record<string, unknown> } | null } | null {
  if (!isPusherErrorData(value)) {
    return { error: new PusherError('Unknown error'), opts: isRecord(value) ? { extra: value } : null };
  }

  const { code, message } = getPusherErrorDetails(value);
  if (!code || !message || EXPECTED_PUSHER_CODES.has(code)) return null;
  return { error: new PusherError(`${value.type} ${code} - ${message}`), opts: { extra: value } };
}

function getPusherErrorDetails(value: Record<string, unknown>): { code?: number; message?: string } {
  const data = isRecord(value.data) ? value.data : isRecord(value.error) ? value.error.data : undefined;
  if (!isRecord(data)) return {};
  return {
    code: typeof data.code === 'number' ? data.code : undefined,
    message: typeof data.message === 'string' ? data.message : undefined,
  };
}
