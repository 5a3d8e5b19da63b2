import type { REACTION_LOVE } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';

/** What a member said under a work. Dates are milliseconds since the epoch. */
export interface Comment {
  /** 0 or below when the service does not hold it. */
  readonly id: number;
  /** Mentions stand in it as `@[name](slug)`. */
  readonly body: string;
  readonly profile: Profile;
  /** The comment at the top that this one answers. */
  readonly replyToId: number | null;
  readonly dateCreated: number;
  readonly dateDeleted: number | null;
  readonly reactionCounts?: { readonly love?: number } | null;
  readonly viewer?: { readonly reaction: CommentReaction | null } | null;
}

export type CommentReaction = typeof REACTION_LOVE;
