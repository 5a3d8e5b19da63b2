import { type RefObject, useSyncExternalStore } from 'react';

import { createListeners } from '@/core/createListeners';
import { onUnsentOwner, type UnsentText } from '@/core/storage/unsent';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { useLatestRef } from '@/core/useLatestRef';
import { type AttachmentUpload, getAttachmentUploads } from '@/domain/messages/attachmentUploads';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import type { useAttachmentUploader } from '@/ui/media/useAttachmentUploader';

/** By conversation: what waits for its files goes on while the member is elsewhere, and must not go twice. */
const sendings = new Map<string, symbol>();
const { subscribe, tell } = createListeners();

onUnsentOwner(() => sendings.clear()); // nobody sends in the name of the next one

interface SendOptions {
  readonly conversationKey: string;
  readonly unsent: UnsentText;
  /** Closed while files are on their way, the bar keeps the message. */
  readonly isOpen: boolean;
  readonly uploader: Pick<
    ReturnType<typeof useAttachmentUploader>,
    'getAttachmentItems' | 'retryAttachments' | 'onResetAttachmentItems'
  >;
  readonly onSend: (text: string, uploads: readonly AttachmentUpload[]) => unknown;
}

/** Hands the written message over once its files are stored. Without them it stays as it is. */
export function useSendMessage(options: SendOptions) {
  const { conversationKey, unsent, uploader } = options;
  const latestRef = useLatestRef(options);
  const isSending = useSyncExternalStore(subscribe, () => sendings.has(conversationKey));

  const send = async () => {
    const hasContent = unsent.get().trim() !== '' || uploader.getAttachmentItems().length > 0;
    if (sendings.has(conversationKey) || !hasContent) return;
    const sending = Symbol(conversationKey);
    const isWanted = () => sendings.get(conversationKey) === sending;
    sendings.set(conversationKey, sending);
    tell();
    await handOver(latestRef, isWanted).catch((error: unknown) => {
      reportError(error);
      void showAlertDialog({ title: t('somethingWentWrong'), message: t('problemSendingMessage') });
    });
    if (isWanted()) sendings.delete(conversationKey);
    tell();
  };
  return { isSending, send };
}

async function handOver(latestRef: RefObject<SendOptions>, isWanted: () => boolean) {
  const uploads = await getAttachmentUploads(latestRef.current.uploader);
  if (!isWanted()) return;
  const { unsent, isOpen, uploader, onSend } = latestRef.current;
  const text = unsent.get(); // with what was typed while the files were on their way
  if (!isOpen || (text.trim() === '' && uploads.length === 0)) return;
  unsent.set('');
  uploader.onResetAttachmentItems();
  try {
    await onSend(text, uploads);
  } catch (error) {
    unsent.set([text, unsent.get()].filter(Boolean).join('\n'));
    throw error;
  }
}
