import { useSyncExternalStore } from 'react';

import type { Comment } from '../comment';

/** What members have written and not sent, while the app runs. */
const texts = new Map<string, string>();
const listeners = new Set<() => void>();
/** Comments that were sent and never answered: the service may have them, or not. */
const lostComments = new Map<string, LostComment>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

interface SentComment {
  readonly body: string;
  readonly replyToId: number | null;
}

interface LostComment extends SentComment {
  /** What stood there before may read the same. */
  readonly earlierComments: readonly Comment[];
}

export interface UnsentComment {
  readonly get: () => string;
  readonly set: (text: string) => void;
  readonly markLost: (comment: LostComment) => void;
  readonly isLost: (comment: SentComment) => boolean;
  /** Tells whether the lost comment turned up among those that the service has. Then its text is done with. */
  readonly findLost: (comments: readonly Comment[]) => boolean;
}

/** The unsent text of one member, for one work: whoever logs in next on the device does not see it. */
export function getUnsentComment(memberSlug: string, workSlug: string): UnsentComment {
  const key = `${memberSlug} ${workSlug}`;
  const get = () => texts.get(key) ?? '';
  const set = (text: string) => {
    if (text) texts.set(key, text);
    else texts.delete(key);
    for (const listener of listeners) listener();
  };

  return {
    get,
    set,
    markLost: (comment) => void lostComments.set(key, comment),
    isLost: ({ body, replyToId }) => {
      const lost = lostComments.get(key);
      return lost?.body === body && lost.replyToId === replyToId;
    },
    findLost: (comments) => {
      const lost = lostComments.get(key);
      if (!lost) return false;

      lostComments.delete(key);
      const isFound = comments.some(
        ({ id, body, replyToId, profile }) =>
          profile.slug === memberSlug &&
          body === lost.body &&
          (replyToId ?? null) === lost.replyToId &&
          !lost.earlierComments.some((earlier) => earlier.id === id),
      );
      if (isFound && get().trim() === lost.body) set('');
      return isFound;
    },
  };
}

/** The text as it is now; it may also change while the view only watches. */
export function useUnsentText({ get }: UnsentComment): string {
  return useSyncExternalStore(subscribe, get);
}
