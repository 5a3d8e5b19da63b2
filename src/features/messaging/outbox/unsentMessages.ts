import { isRecord } from '@/core/errors';
import { dropUnsent, getUnsent, keepUnsent } from '@/core/storage/unsent';

import { createTempId, type OutboxEntry, type OutgoingMessage } from './createOutbox';

const getThing = (conversationKey: string) => `${conversationKey}/outbox`;

/** Keeps what the service has not confirmed, for when the phone ends the app. */
export function keepUnsentMessages<TMessage extends OutgoingMessage>(
  conversationKey: string,
  entries: readonly OutboxEntry<TMessage>[],
): void {
  const unsent = entries
    .filter(({ confirmedWith }) => confirmedWith === undefined)
    .map(({ message: { sendError, ...message }, afterId, isLost }) => ({
      message,
      afterId,
      isLost: isLost || !sendError, // nobody may be there any more to hear the answer
    }));
  if (unsent.length > 0) keepUnsent(getThing(conversationKey), unsent);
  else dropUnsent(getThing(conversationKey));
}

/** What an earlier run of the app left, to be sent again by the member. */
export function restoreUnsentMessages<TMessage extends OutgoingMessage>(conversationKey: string) {
  const unsent = getUnsent(getThing(conversationKey));
  const entries = Array.isArray(unsent) ? unsent.filter(isEntry<TMessage>) : [];
  const sendError = new Error('The app was ended');
  // The later one has the lower number.
  return entries.reduceRight<OutboxEntry<TMessage>[]>(
    (restored, entry) => [
      { ...entry, message: { ...entry.message, id: createTempId(), sendError } },
      ...restored,
    ],
    [],
  );
}

function isEntry<TMessage>(value: unknown): value is OutboxEntry<TMessage> {
  return isRecord(value) && isRecord(value.message) && typeof value.afterId === 'number';
}
