import { type RefObject, useRef, useState } from 'react';

import type { UnsentText } from '@/core/storage/unsent';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { useLatestRef } from '@/core/useLatestRef';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import type { AttachmentItem } from '@/ui/media/useAttachmentUploader';

import { type AttachmentUpload, getAttachmentUploads } from './attachmentUploads';

interface SendOptions {
  readonly unsent: UnsentText;
  /** Closed while files are on their way, the bar keeps the message. */
  readonly isOpen: boolean;
  readonly getAttachmentItems: () => readonly AttachmentItem[];
  readonly onResetAttachmentItems: () => void;
  readonly onSend: (text: string, uploads: readonly AttachmentUpload[]) => unknown;
}

/** Hands the written message over once its files are stored. Without them it stays as it is. */
export function useSendMessage(options: SendOptions) {
  const { unsent, getAttachmentItems } = options;
  const latestRef = useLatestRef(options);
  const isSendingRef = useRef(false);
  const [isSending, setIsSending] = useState(false);

  const send = async () => {
    const hasContent = unsent.get().trim() !== '' || getAttachmentItems().length > 0;
    if (isSendingRef.current || !hasContent) return;
    isSendingRef.current = true;
    setIsSending(true);
    await handOver(latestRef).catch((error: unknown) => {
      reportError(error);
      void showAlertDialog({ title: t('somethingWentWrong'), message: t('problemSendingMessage') });
    });
    isSendingRef.current = false;
    setIsSending(false);
  };
  return { isSending, send };
}

async function handOver(latestRef: RefObject<SendOptions>) {
  const uploads = await getAttachmentUploads(latestRef.current.getAttachmentItems);
  const { unsent, isOpen, onResetAttachmentItems, onSend } = latestRef.current;
  const text = unsent.get(); // with what was typed while the files were on their way
  if (!isOpen || (text.trim() === '' && uploads.length === 0)) return;
  unsent.set('');
  onResetAttachmentItems();
  try {
    await onSend(text, uploads);
  } catch (error) {
    unsent.set([text, unsent.get()].filter(Boolean).join('\n'));
    throw error;
  }
}
