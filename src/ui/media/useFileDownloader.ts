import { useRef } from 'react';

import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { download, shareFile } from '@/platform/files';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/toasts';

export type FileNaming =
  | { readonly filename: string }
  | { readonly basename: string; readonly extension: string };

/** Saves a file and offers it to the phone's share sheet; one at a time. */
export function useFileDownloader() {
  const busyRef = useRef(false);

  return async (url: string, naming?: FileNaming): Promise<void> => {
    if (busyRef.current) return;
    busyRef.current = true;
    const message = await downloadAndShare(url, naming).catch((error: unknown) => {
      reportError(error);
      return t('checkConnection'); // the phone's own words are for us
    });
    if (message) void showAlertDialog({ title: t('downloadFailed'), message });
    busyRef.current = false;
  };
}

/** Gives what the member has to know, or null. */
async function downloadAndShare(url: string, naming: FileNaming | undefined): Promise<string | null> {
  showActionFeedback({ type: 'info', message: t('downloading') });
  const result = await download(url, getDownloadName(url, naming));
  if (!result) return null;
  if (result.status >= 300) return t('downloadFailedMessage', { statusCode: result.status });
  await shareFile(result.uri);
  return null;
}

/** The name may come from another member's file: it must not lead out of the download folder. */
export function getDownloadName(url: string, naming?: FileNaming): string {
  const wanted = naming
    ? 'basename' in naming
      ? `${naming.basename}.${naming.extension}`
      : naming.filename
    : url.replace(/[?#].*$/s, '');
  const name = wanted
    .slice(Math.max(wanted.lastIndexOf('/'), wanted.lastIndexOf('\\')) + 1)
    // oxlint-disable-next-line no-control-regex
    .replace(/[\u0000-\u001f\u007f]/g, '');
  return ['', '.', '..'].includes(name) ? 'download' : name;
}
