import { useRef, useState } from 'react';

import type { UnsentText } from '@/core/storage/unsent';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import type { AttachmentItem } from '@/ui/media/useAttachmentUploader';

import { type AttachmentUpload, getAttachmentUploads } from './attachmentUploads';

interface SendOptions {
  readonly unsent: UnsentText;
  readonly attachmentItems: readonly AttachmentItem[];
  readonly onResetAttachmentItems: () => void;
  readonly onSend: (text: string, uploads: readonly AttachmentUpload[]) => unknown;
}

/** Hands the written message over once its files are stored. Without them it stays as it is. */
export function useSendMessage({ unsent, attachmentItems, onResetAttachmentItems, onSend }: SendOptions) {
  const isSendingRef = useRef(false);
  const [isSending, setIsSending] = useState(false);

  const send = async () => {
    const hasContent = unsent.get().trim() !== '' || attachmentItems.length > 0;
    if (isSendingRef.current || !hasContent) return;
    isSendingRef.current = true;
    setIsSending(true);
    await handOver({ unsent, attachmentItems, onResetAttachmentItems, onSend }).catch((error: unknown) => {
      reportError(error);
      void showAlertDialog({ title: t('somethingWentWrong'), message: t('problemSendingMessage') });
    });
    isSendingRef.current = false;
    setIsSending(false);
  };
  return { isSending, send };
}

async function handOver({ unsent, attachmentItems, onResetAttachmentItems, onSend }: SendOptions) {
  const uploads = await getAttachmentUploads(attachmentItems);
  const text = unsent.get(); // with what was typed while the files were on their way
  unsent.set('');
  onResetAttachmentItems();
  try {
    await onSend(text, uploads);
  } catch (error) {
    unsent.set([text, unsent.get()].filter(Boolean).join('\n'));
    throw error;
  }
}
