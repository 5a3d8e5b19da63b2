import { getUnsentText, type UnsentText } from '@/core/storage/unsent';

import type { Comment } from '../comment';

/** Comments that were sent and never answered: the service may have them, or not. */
const lostComments = new Map<string, LostComment>();

interface SentComment {
  readonly body: string;
  readonly replyToId: number | null;
}

interface LostComment extends SentComment {
  /** What stood there before may read the same. */
  readonly earlierComments: readonly Comment[];
}

export interface UnsentComment extends UnsentText {
  readonly markLost: (comment: LostComment) => void;
  readonly isLost: (comment: SentComment) => boolean;
  /** Tells whether the lost comment turned up among those that the service has. Then its text is done with. */
  readonly findLost: (comments: readonly Comment[]) => boolean;
}

/** The unsent text for one work, and what became of a comment that was sent. */
export function getUnsentComment(memberSlug: string, workSlug: string): UnsentComment {
  const key = `${memberSlug} ${workSlug}`;
  const text = getUnsentText(`work/${workSlug}`);

  return {
    ...text,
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
      if (isFound && text.get().trim() === lost.body) text.set('');
      return isFound;
    },
  };
}
