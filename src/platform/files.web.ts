import { getDownloadStatus } from './downloadStatus';
import type { Download } from './files.types';

/** The name rides at the end of the address, for `shareFile`. */
export async function download(url: string, name: string): Promise<Download | null> {
  const response = await fetch(url, { credentials: 'include' });
  return {
    status: getDownloadStatus(response, name),
    uri: `${URL.createObjectURL(await response.blob())}#/${name}`,
  };
}

/** Saves the file where the browser keeps its downloads. */
export async function shareFile(uri: string): Promise<void> {
  const [address = '', name = ''] = uri.split('#/');
  const link = document.createElement('a');
  Object.assign(link, { href: address, download: name });
  link.click();
  setTimeout(() => URL.revokeObjectURL(address), 60_000); // the browser reads it after the click
}
