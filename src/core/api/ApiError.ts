import { isRecord } from '@/core/errors';

import type { ApiResponse } from './apiRecords';

interface ApiErrorInfo {
  /** The address that was requested, without what would let its reader act as the member. */
  readonly url: string;
}

/** How each kind of failure is named, and which texts of the answer it passes on. */
const kindsByStatus: { readonly [status: string]: { name: string; hasMessage?: true; hasType?: true } } = {
  error: { name: 'ApiAppError', hasMessage: true, hasType: true },
  notFound: { name: 'ApiNotFoundError', hasMessage: true },
  userError: { name: 'ApiUserError', hasMessage: true, hasType: true },
  redirect: { name: 'ApiRedirectError' },
  unauthorized: { name: 'ApiUnauthorizedError', hasMessage: true },
  badRequest: { name: 'ApiBadRequestError', hasMessage: true },
};

/** A failed call to the service. Its name tells the kind of failure. */
export class ApiError extends Error {
  readonly response: Response | undefined;
  readonly json: ApiResponse | undefined;
  readonly info: ApiErrorInfo;
  readonly rootError: unknown;

  constructor(
    response: Response | undefined,
    json: ApiResponse | undefined,
    info: ApiErrorInfo,
    rootError?: unknown,
  ) {
    const { name, message } = describe(response, json, rootError);
    super(message);
    this.name = name;
    this.response = response;
    this.json = json;
    this.info = info;
    this.rootError = rootError;
    // Its headers may hold cookies: out of sight of the console and of crash reports.
    Object.defineProperty(this, 'response', { enumerable: false });
  }
}

/** The connection broke while a file was on its way to the storage. */
export class TransferError extends Error {
  override readonly name = 'ApiNetworkError';

  constructor() {
    super('Upload failed');
  }
}

/** The storage took a file and refused it. Its words are for our reports, never for members. */
export class UploadRefusedError extends Error {
  override readonly name = 'UploadRefusedError';
}

/**
 * The service itself said nothing, and may or may not have done what it was asked: there was no network, or a gateway or
 * the login page of a Wi-Fi answered in its place.
 */
export function isUnanswered(error: unknown): boolean {
  if (error instanceof TransferError) return true;
  if (!(error instanceof ApiError) || typeof error.json?.status === 'string') return false;
  const status = error.response?.status ?? 0;
  return status < 400 || status >= 500;
}

/** The service does not know, or no longer, who asks. */
export function isUnauthenticated(error: unknown): boolean {
  return error instanceof ApiError && error.json?.status === 'unauthenticated';
}

/** The code by which the service tells one user error from another, or null. */
export function getApiUserErrorCode(error: unknown): string | null {
  return getUserErrorText(error, 'errorType');
}

/** What the service says to the member about a user error, or null. */
export function getApiUserErrorMessage(error: unknown): string | null {
  return getUserErrorText(error, 'message');
}

function getUserErrorText(error: unknown, field: 'errorType' | 'message'): string | null {
  if (!isRecord(error) || error.name !== 'ApiUserError' || !isRecord(error.json)) return null;
  const text = isRecord(error.json.data) ? error.json.data[field] : null;
  return typeof text === 'string' ? text : null;
}

function describe(response: Response | undefined, json: ApiResponse | undefined, rootError: unknown) {
  if (!json) {
    if (!response) return { name: 'ApiNetworkError', message: 'Network Connection Error' };
    return { name: rootError ? 'ApiBadResponse' : 'ApiUnknownError', message: 'Something went wrong.' };
  }

  const kind = Object.hasOwn(kindsByStatus, json.status) ? kindsByStatus[json.status] : undefined;
  const data = isRecord(json.data) ? json.data : {};
  const errorType = kind?.hasType ? toText(data.errorType) : '';
  const message = (kind?.hasMessage && toText(data.message)) || 'API request failed';
  return { name: kind?.name ?? 'ApiError', message: errorType ? `[${errorType}]: ${message}` : message };
}

function toText(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}
