import { normalizeError } from '@/core/errors';
import { getUploadBody, isContentGone } from '@/platform/uploadBody';

/**
 * A file may take its time, but a connection that takes no byte for so long is dead. The phone itself would wait for
 * ever. Its network holds a few seconds' worth of bytes back, minutes' worth where it is very slow.
 */
const LONGEST_SILENCE_MS = 180_000;

export interface UploadProgress {
  /** Both in bytes. */
  readonly loaded: number;
  readonly total: number;
}

export interface UploadOptions {
  readonly method?: string;
  readonly withCredentials?: boolean;
  readonly onProgress?: (progress: UploadProgress) => void;
}

export interface UploadHandle<TResult> {
  /** Null when the upload was aborted. */
  readonly response: Promise<TResult | null>;
  readonly abort: () => void;
}

interface UploadRules<TResult> {
  /** Reads the answer; what it throws fails the upload. */
  readonly getResult: (answer: Pick<XMLHttpRequest, 'status' | 'statusText' | 'responseText'>) => TResult;
  /** The error that the caller gets; without one the connection failed. */
  readonly getError: (error: Error | undefined) => Error;
}

/** Sends a body with progress and a way to stop, which `fetch` does not offer. */
export function sendUpload<TResult>(
  url: string,
  body: FormData | Blob,
  {
    method = 'POST',
    withCredentials = true,
    onProgress,
    contentType,
  }: UploadOptions & { readonly contentType?: string },
  { getResult, getError }: UploadRules<TResult>,
): UploadHandle<TResult> {
  const request = new XMLHttpRequest();
  let aborted = false;
  let endAborted: () => void = () => {};
  let silence: ReturnType<typeof setTimeout> | undefined;

  const response = new Promise<TResult | null>((resolve, reject) => {
    endAborted = () => resolve(null);
    request.onabort = endAborted;
    request.onerror = () => reject(getError(isContentGone(body) ? new Error('The file is gone') : undefined));
    request.ontimeout = request.onerror;
    request.onload = () => {
      try {
        resolve(getResult(request));
      } catch (error) {
        reject(getError(normalizeError(error)));
      }
    };
    const watchSilence = () => {
      clearTimeout(silence);
      silence = setTimeout(() => {
        reject(getError(undefined));
        request.abort();
      }, LONGEST_SILENCE_MS);
    };
    watchSilence();
    request.upload.onprogress = ({ loaded, total }) => {
      if (aborted || typeof loaded !== 'number' || typeof total !== 'number') return;
      watchSilence();
      try {
        onProgress?.({ loaded, total });
      } catch (error) {
        console.error('Progress error', error);
      }
    };

    try {
      request.open(method, url, true);
      request.withCredentials = withCredentials;
      if (contentType) request.setRequestHeader('Content-Type', contentType);
      request.send(getUploadBody(body));
    } catch (error) {
      reject(getError(normalizeError(error)));
    }
  });

  const endWatch = () => clearTimeout(silence);
  response.then(endWatch, endWatch);

  return {
    response,
    abort() {
      aborted = true;
      try {
        request.abort();
      } catch (error) {
        console.error('Error thrown when aborting upload', error);
      }
      endAborted(); // not every platform reports the end of a request that was not sent yet
    },
  };
}
