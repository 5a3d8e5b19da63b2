import { isLoggedIn, type Session } from '@/core/session/session';
import type { TextKey } from '@/core/texts/translations';
import { PendingLevel, RejectedLevel, SubmittedLevel } from '@/core/vocabulary/enums';

/** What a member may not always do before their profile is approved. */
export type LimitedMemberAction =
  | 'loveWork'
  | 'commentReact'
  | 'comment'
  | 'follow'
  | 'orgFollow'
  | 'shareOwnProfile';

const REFUSED_ACTIONS: Readonly<Record<number, readonly LimitedMemberAction[]>> = {
  [PendingLevel]: ['comment', 'follow', 'shareOwnProfile'],
  [RejectedLevel]: ['loveWork', 'commentReact', 'comment', 'follow', 'orgFollow', 'shareOwnProfile'],
};

export function canMemberPerformAction(session: Session | null, action: LimitedMemberAction): boolean {
  if (!isLoggedIn(session)) return false;
  const { securityLevel } = session.profile;
  // While a profile is under review, all else can wait.
  if (securityLevel === SubmittedLevel) return action === 'loveWork';
  return !REFUSED_ACTIONS[securityLevel]?.includes(action);
}

type Prompts = Readonly<Partial<Record<LimitedMemberAction, TextKey>>>;

const PROMPTS: Readonly<Record<number, Prompts>> = {
  [PendingLevel]: {
    comment: 'pendingMemberCommentPrompt',
    follow: 'pendingMemberFollowPrompt',
    shareOwnProfile: 'limitedMemberShareOwnProfilePrompt',
  },
  [SubmittedLevel]: {
    comment: 'submittedMemberCommentPrompt',
    shareOwnProfile: 'limitedMemberShareOwnProfilePrompt',
  },
  [RejectedLevel]: {
    loveWork: 'rejectedMemberLoveWorkPrompt',
    commentReact: 'rejectedMemberCommentReactionPrompt',
    comment: 'rejectedMemberCommentPrompt',
    follow: 'rejectedMemberFollowPrompt',
    orgFollow: 'rejectedMemberOrgFollowPrompt',
    shareOwnProfile: 'limitedMemberShareOwnProfilePrompt',
  },
};

/** The title under which a member of this level learns why an action has to wait. */
export function getLimitedMemberPrompt(action: LimitedMemberAction, securityLevel: number): TextKey {
  return PROMPTS[securityLevel]?.[action] ?? 'limitedMemberActionDefaultPromptTitle';
}

/** Whether the member has yet to hand in a profile: their own, or one that they represent. */
export function shouldShowLimitedMemberPromptBanner(session: Session): boolean {
  if (!isLoggedIn(session) || session.profile.securityLevel >= SubmittedLevel) return false;
  const reps = session.detail.managedReps ?? [];
  return (
    reps.length === 0 || reps.some(({ managedProfile }) => managedProfile.securityLevel < SubmittedLevel)
  );
}
