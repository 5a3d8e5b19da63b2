import { isUnanswered } from '@/core/api/ApiError';
import { createListeners } from '@/core/createListeners';
import { normalizeError } from '@/core/errors';

/** A message as the app shows it; what the service has not confirmed yet has an id below 0. */
export interface OutgoingMessage {
  readonly id: number;
  readonly dateCreated: number;
  /** Why it could not be sent; null while it is tried again. */
  readonly sendError?: Error | null;
}

/** What the chat that is on screen does for its messages. */
export interface OutboxOwner<TMessage> {
  /** The messages that the service has, as far as they are loaded. */
  readonly stored: readonly TMessage[] | null;
  readonly send: (message: TMessage) => Promise<unknown>;
  readonly fetchNewest: () => Promise<readonly TMessage[]>;
  /** Loads the newest messages into the chat. */
  readonly refresh: () => Promise<unknown>;
  /** Whether two messages say the same in the same name. */
  readonly isSame: (message: TMessage, other: TMessage) => boolean;
}

export interface OutboxEntry<TMessage> {
  readonly message: TMessage;
  /** The newest message that was there before it: its own copy is a later one. */
  readonly afterId: number;
  /** An answer never came: the service may have it, or not. */
  readonly isLost: boolean;
  /** What was loaded when the service confirmed it: the next list has it. */
  readonly confirmedWith?: readonly TMessage[] | null;
}

type Entries<TMessage> = readonly OutboxEntry<TMessage>[];

let lastTempId = 0;

/** For a message that the service doesn't have yet. */
export function createTempId(): number {
  lastTempId -= 1;
  return lastTempId;
}

/**
 * The messages of one conversation that are on their way, the newest first. `keep` hears of every change of them, and
 * `tellUnseen` of a message that could not be sent after its chat was left.
 */
export function createOutbox<TMessage extends OutgoingMessage>(
  firstOwner: OutboxOwner<TMessage>,
  firstEntries: Entries<TMessage> = [],
  keep: (entries: Entries<TMessage>) => void = () => {},
  tellUnseen: () => void = () => {},
) {
  let owner = firstOwner;
  let entries = firstEntries;
  const { subscribe, hasAny: isShown, tell } = createListeners();

  const setEntries = (next: Entries<TMessage>) => {
    entries = next;
    keep(next);
    tell();
  };
  const updateEntry = (id: number, changes: Partial<OutboxEntry<TMessage>>) =>
    setEntries(entries.map((entry) => (entry.message.id === id ? { ...entry, ...changes } : entry)));

  const deliver = async (message: TMessage, wasLost: boolean) => {
    try {
      const hasArrived =
        wasLost && findCopies(entries, await owner.fetchNewest(), owner.isSame).has(message.id);
      if (!hasArrived) await owner.send(message);
    } catch (error) {
      const failed = { ...message, sendError: normalizeError(error) };
      updateEntry(message.id, { message: failed, isLost: wasLost || isUnanswered(error) });
      if (!isShown()) tellUnseen();
      return;
    }
    updateEntry(message.id, { confirmedWith: owner.stored });
    await owner.refresh();
  };

  return {
    getEntries: () => entries,
    subscribe,
    setOwner: (next: OutboxOwner<TMessage>) => {
      owner = next;
    },

    add: (message: TMessage) => {
      const stored = owner.stored ?? [];
      const afterId = stored.reduce((newest, { id }) => Math.max(newest, id), 0);
      // It answers what stands there, also on a phone whose clock is slow.
      const dateCreated = Math.max(message.dateCreated, (stored[0]?.dateCreated ?? 0) + 1);
      const added = { ...message, dateCreated };
      setEntries([{ message: added, afterId, isLost: false }, ...entries]);
      void deliver(added, false);
    },

    retry: ({ id }: TMessage) => {
      const entry = entries.find(({ message }) => message.id === id);
      if (!entry?.message.sendError) return;
      const message = { ...entry.message, sendError: null };
      updateEntry(id, { message });
      void deliver(message, entry.isLost);
    },

    /** Lets go of what the loaded messages have by now. */
    settle: () => {
      const { stored, isSame } = owner;
      if (!stored || entries.length === 0) return;
      const copies = findCopies(entries, stored, isSame);
      const isDone = ({ message, confirmedWith }: OutboxEntry<TMessage>) =>
        confirmedWith !== undefined ? confirmedWith !== stored : message.sendError && copies.has(message.id);
      const done = entries.filter(isDone);
      if (done.length === 0) return;

      const waiting = entries.filter((entry) => !isDone(entry));
      setEntries(
        waiting.map((entry) => {
          const twins = done.filter(({ message }) => isSame(message, entry.message));
          const takenIds = twins.map(({ message }) => copies.get(message.id) ?? 0);
          return { ...entry, afterId: Math.max(entry.afterId, ...takenIds) };
        }),
      );
    },
  };
}

/** What still has to show beside the loaded messages: nothing stands there twice. */
export function getWaitingMessages<TMessage extends OutgoingMessage>(
  entries: Entries<TMessage>,
  { stored, isSame }: Pick<OutboxOwner<TMessage>, 'stored' | 'isSame'>,
): TMessage[] {
  const copies = findCopies(entries, stored ?? [], isSame);
  return entries
    .filter(({ message, confirmedWith }) => {
      const isReplaced = confirmedWith !== undefined && confirmedWith !== stored;
      return !isReplaced && !copies.has(message.id);
    })
    .map(({ message }) => message);
}

/** The stored copy of each message that has one, by the message's own id. Equal words take one copy each. */
function findCopies<TMessage extends OutgoingMessage>(
  entries: Entries<TMessage>,
  stored: readonly TMessage[],
  isSame: OutboxOwner<TMessage>['isSame'],
): Map<number, number> {
  const copies = new Map<number, number>();
  const takenIds = new Set<number>();
  // The surer a message is to have arrived, the sooner it may choose.
  const byCertainty = entries
    .filter(({ message, isLost }) => isLost || !message.sendError)
    .sort((a, b) => getDoubt(a) - getDoubt(b) || b.message.id - a.message.id);

  for (const { message, afterId } of byCertainty) {
    const copy = stored.findLast((one) => one.id > afterId && !takenIds.has(one.id) && isSame(one, message));
    if (!copy) continue;
    copies.set(message.id, copy.id);
    takenIds.add(copy.id);
  }
  return copies;
}

function getDoubt({ confirmedWith, isLost }: OutboxEntry<OutgoingMessage>): number {
  if (confirmedWith !== undefined) return 0;
  return isLost ? 2 : 1;
}
