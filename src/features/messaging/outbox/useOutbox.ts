import { useEffect, useLayoutEffect, useMemo, useSyncExternalStore } from 'react';

import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';

import { createOutbox, getWaitingMessages, type OutboxOwner, type OutgoingMessage } from './createOutbox';

/** They outlive the chat: a message that could not be sent is there when the member comes back. */
const outboxes = new Map<string, unknown>();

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
  // Whoever logs in next on the device finds nothing of them.
  const memberSlug = getViewerProfile(useSession())?.slug ?? '';
  const outbox = getOutbox(`${memberSlug} ${conversationKey}`, owner);
  const entries = useSyncExternalStore(outbox.subscribe, outbox.getEntries);
  const { stored, isSame } = owner;

  useLayoutEffect(() => outbox.setOwner(owner), [outbox, owner]);
  useEffect(() => outbox.settle(), [outbox, stored]);

  const waiting = useMemo(() => getWaitingMessages(entries, { stored, isSame }), [entries, stored, isSame]);
  return { waiting, send: outbox.add, retry: outbox.retry };
}

function getOutbox<TMessage extends OutgoingMessage>(key: string, owner: OutboxOwner<TMessage>) {
  const known = outboxes.get(key) as ReturnType<typeof createOutbox<TMessage>> | undefined;
  const outbox = known ?? createOutbox(owner);
  outboxes.set(key, outbox);
  return outbox;
}
