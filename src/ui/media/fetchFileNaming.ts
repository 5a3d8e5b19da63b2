import type { FileNaming } from './useFileDownloader';

/** How the service calls a file; nothing when it doesn't say. */
export async function fetchFileNaming(url: string): Promise<FileNaming | undefined> {
  const request = new AbortController();
  try {
    const { headers } = await fetch(url, {
      redirect: 'manual',
      credentials: 'include',
      signal: request.signal,
    });
    return parseFileNaming(headers.get('content-disposition') ?? '');
  } catch {
    return undefined;
  } finally {
    request.abort(); // the phone would go on, and hold the whole file in memory
  }
}

/** Of a name with several dots, only its first and its last piece stay. */
export function parseFileNaming(disposition: string): FileNaming | undefined {
  const [, quoted, plain] = /filename=(?:"([^"]*)|([^";]*))/.exec(disposition) ?? [];
  const name = (quoted ?? plain)?.trim();
  if (!name) return undefined;
  const pieces = name.split('.');
  return pieces.length === 1
    ? { filename: name }
    : { basename: pieces[0]!, extension: pieces[pieces.length - 1]! };
}
