import { useEffect, useLayoutEffect, useMemo, useSyncExternalStore } from 'react';

import { onUnsentOwner } from '@/core/storage/unsent';
import { t } from '@/core/texts/translations';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import { createOutbox, getWaitingMessages, type OutboxOwner, type OutgoingMessage } from './createOutbox';
import { keepUnsentMessages, restoreUnsentMessages } from './unsentMessages';

/** They outlive the chat: a message that could not be sent is there when the member comes back. */
const outboxes = new Map<string, unknown>();

// Whoever logs in next on the device finds nothing of them.
onUnsentOwner(() => outboxes.clear());

interface ChatOwner<TMessage> extends OutboxOwner<TMessage> {
  /** Whom the member writes to. */
  readonly recipientName: string;
}

interface Outbox<TMessage> {
  /** On their way or refused, the newest first; without those that are among the stored ones. */
  readonly waiting: readonly TMessage[];
  readonly send: (message: TMessage) => void;
  readonly retry: (message: TMessage) => void;
}

/** Shows messages at once and sends them; each arrives once, however often the network breaks. */
export function useOutbox<TMessage extends OutgoingMessage>(
  conversationKey: string,
  owner: ChatOwner<TMessage>,
): Outbox<TMessage> {
  const outbox = getOutbox(conversationKey, owner);
  const entries = useSyncExternalStore(outbox.subscribe, outbox.getEntries);
  const { stored, isSame } = owner;

  useLayoutEffect(() => outbox.setOwner(owner), [outbox, owner]);
  useEffect(() => outbox.settle(), [outbox, stored]);

  const waiting = useMemo(() => getWaitingMessages(entries, { stored, isSame }), [entries, stored, isSame]);
  return { waiting, send: outbox.add, retry: outbox.retry };
}

function getOutbox<TMessage extends OutgoingMessage>(key: string, owner: ChatOwner<TMessage>) {
  type Outbox = ReturnType<typeof createOutbox<TMessage>>;
  const known = outboxes.get(key) as Outbox | undefined;
  if (known) return known;
  // An answer may come after its member has logged out.
  const isTheirs = () => outboxes.get(key) === outbox;
  const outbox: Outbox = createOutbox(
    owner,
    restoreUnsentMessages<TMessage>(key),
    (entries) => {
      if (isTheirs()) keepUnsentMessages(key, entries);
    },
    () => {
      const message = t('messageToNameNotSent', { name: owner.recipientName });
      if (isTheirs()) showActionFeedback({ type: 'error', message });
    },
  );
  outboxes.set(key, outbox);
  return outbox;
}
