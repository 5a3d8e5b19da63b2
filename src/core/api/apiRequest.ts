import { isRecord, normalizeError } from '@/core/errors';
import { endSession, tellOfRefusal } from '@/core/session/sessionEnd';
import { config } from '@/core/settings/config';
import { hideSecrets } from '@/core/tracking/withoutSecrets';

import { ApiError, TransferError, UploadRefusedError } from './ApiError';
import type { ApiResponse } from './apiRecords';
import { sendUpload, type UploadHandle, type UploadOptions } from './sendUpload';
import { withinAMinute } from './withinAMinute';

export interface ApiRequestOptions {
  readonly method?: string;
  /** JSON text, form data or a file's content; nothing else is sent. */
  readonly body?: unknown;
  readonly cookie?: string;
  /** Sent as by nobody, and whoever it logs in: who uses the app stays the same. */
  readonly isApart?: boolean;
  /** True once the member who asked is gone: the answer is not for the one who uses the app now. */
  readonly hasMemberLeft?: () => boolean;
}

export interface ApiRequestResult {
  readonly apiResponse: ApiResponse;
  readonly fetchResponse: Response;
}

const EXCERPT_LENGTH = 100;

/** Sends one request to the service and checks its answer; every failure is an `ApiError`. */
export function apiRequest(path: string, options: ApiRequestOptions = {}): Promise<ApiRequestResult> {
  const isFile = Boolean(options.body) && typeof options.body !== 'string';
  // A file may take its time.
  return isFile ? ask(path, options) : withinAMinute((signal) => ask(path, options, signal));
}

async function ask(
  path: string,
  { method, body, cookie, isApart = false, hasMemberLeft = () => false }: ApiRequestOptions,
  signal?: AbortSignal,
): Promise<ApiRequestResult> {
  const url = getApiUrl(path);
  const info = { url: hideSecrets(url) };
  const headers: Record<string, string> = {
    Pragma: 'no-cache',
    'Cache-Control': 'no-cache, no-store',
    ...(cookie && { Cookie: cookie }),
    ...(typeof body === 'string' && { 'Content-Type': 'application/json' }),
  };

  let response: Response;
  try {
    response = await fetch(url, {
      headers,
      credentials: isApart ? 'omit' : 'include',
      ...(method && { method }),
      ...(isBody(body) && { body }),
      ...(signal && { signal }),
    });
  } catch (error) {
    throw new ApiError(undefined, undefined, info, normalizeError(error));
  }

  const envelope = await readEnvelope(response).catch((error: unknown) => {
    throw new ApiError(response, undefined, info, normalizeError(error));
  });
  if (hasMemberLeft()) throw new ApiError(undefined, undefined, info);
  // The envelope alone judges an answer, whatever its HTTP status.
  if (envelope?.status === 'success') return { apiResponse: envelope, fetchResponse: response };

  if (envelope?.status === 'unauthenticated' && !isApart) endSession(hasMemberLeft);
  if (envelope?.status === 'unauthorized' && !isApart) tellOfRefusal();
  throw new ApiError(response, envelope, info);
}

/** Sends form data to the service. */
export function apiUpload(
  path: string,
  body: FormData,
  options: UploadOptions = {},
): UploadHandle<ApiResponse> {
  const url = `${config.apiUrl}/api${path}`;
  const info = { url: hideSecrets(url) };

  return sendUpload(url, body, options, {
    getResult({ status, statusText, responseText }) {
      if (status !== 200) {
        throw new ApiError(undefined, undefined, info, new Error(statusText || `HTTP status ${status}`));
      }
      const envelope = responseText ? parseEnvelope(responseText) : undefined;
      if (envelope?.status !== 'success') throw new ApiError(undefined, envelope, info);
      return envelope;
    },
    getError: (error) =>
      error instanceof ApiError ? error : new ApiError(undefined, undefined, info, error),
  });
}

/** Sends a file to a signed address. */
export function blobUpload(
  url: string,
  body: Blob,
  options: UploadOptions & { readonly contentType?: string } = {},
): UploadHandle<string> {
  return sendUpload(url, body, options, {
    getResult({ status, statusText, responseText }) {
      if (status === 200) return responseText;
      throw new UploadRefusedError(statusText || `Upload failed with HTTP status ${status}`);
    },
    getError: (error) => error ?? new TransferError(),
  });
}

/** Paths of the web application lie beside the API: "/../app-api/caching/notable-publishers". */
function getApiUrl(path: string): string {
  const host = path.includes('/app-api/') ? config.appUrl : config.apiUrl;
  return `${host}/api${path}`.replace('/api/../app-api/', '/app-api/');
}

function isBody(body: unknown): body is string | FormData | Blob | ArrayBuffer {
  return (
    typeof body === 'string' ||
    body instanceof FormData ||
    body instanceof Blob ||
    body instanceof ArrayBuffer
  );
}

async function readEnvelope(response: Response): Promise<ApiResponse | undefined> {
  const isJson = response.headers.get('content-type')?.includes('application/json');
  const text = await response.text();
  if (!isJson) throw new Error(getExcerpt(text));
  return parseEnvelope(text);
}

function parseEnvelope(text: string): ApiResponse | undefined {
  const envelope: unknown = JSON.parse(text);
  return isRecord(envelope) ? (envelope as unknown as ApiResponse) : undefined;
}

/** The first words of a page that came in place of an answer, such as a notice of maintenance. */
function getExcerpt(text: string): string {
  const bodyStart = text.indexOf('<body');
  const words =
    bodyStart < 0
      ? text
      : text
          .slice(bodyStart)
          .replace(/<[^>]*>/g, '')
          .replace(/\s{2,}/g, ' ')
          .trim();
  return `"${words.slice(0, EXCERPT_LENGTH)}${words.length >= EXCERPT_LENGTH ? '...' : ''}"`;
}
