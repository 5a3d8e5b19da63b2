import { useEffect, useLayoutEffect, useMemo, useSyncExternalStore } from 'react';

import { onUnsentOwner } from '@/core/storage/unsent';

import { createOutbox, getWaitingMessages, type OutboxOwner, type OutgoingMessage } from './createOutbox';
import { keepUnsentMessages, restoreUnsentMessages } from './unsentMessages';

/** They outlive the chat: a message that could not be sent is there when the member comes back. */
const outboxes = new Map<string, unknown>();

// Whoever logs in next on the device finds nothing of them.
onUnsentOwner(() => outboxes.clear());

interface Outbox<TMessage> {
  /** On their way or refused, the newest first; without those that are among the stored ones. */
  readonly waiting: readonly TMessage[];
  readonly send: (message: TMessage) => void;
  readonly retry: (message: TMessage) => void;
}

/** Shows messages at once and sends them; each arrives once, however often the network breaks. */
export function useOutbox<TMessage extends OutgoingMessage>(
  conversationKey: string,
  owner: OutboxOwner<TMessage>,
): Outbox<TMessage> {
  const outbox = getOutbox(conversationKey, owner);
  const entries = useSyncExternalStore(outbox.subscribe, outbox.getEntries);
  const { stored, isSame } = owner;

  useLayoutEffect(() => outbox.setOwner(owner), [outbox, owner]);
  useEffect(() => outbox.settle(), [outbox, stored]);

  const waiting = useMemo(() => getWaitingMessages(entries, { stored, isSame }), [entries, stored, isSame]);
  return { waiting, send: outbox.add, retry: outbox.retry };
}

function getOutbox<TMessage extends OutgoingMessage>(key: string, owner: OutboxOwner<TMessage>) {
  type Outbox = ReturnType<typeof createOutbox<TMessage>>;
  const known = outboxes.get(key) as Outbox | undefined;
  if (known) return known;
  const outbox: Outbox = createOutbox(owner, restoreUnsentMessages<TMessage>(key), (entries) => {
    // An answer may come after its member has left.
    if (outboxes.get(key) === outbox) keepUnsentMessages(key, entries);
  });
  outboxes.set(key, outbox);
  return outbox;
}
