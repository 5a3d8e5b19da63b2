import type { Profile } from '@/domain/profile/profile';
import type { Submission, SubmissionWorkEntry } from '@/domain/submissions/submission';

/** Asks people to join, or to take over the profiles that others made of them. Dates are milliseconds since the epoch. */
export interface Invite {
  readonly id: number;
  /** Names the invite in links. */
  readonly token: string;
  readonly dateCreated: number;
  /** The member who asks, or an organisation that they represent. */
  readonly sender: Profile;
  /** Nobody in an invite to a contact. */
  readonly recipients: readonly InviteRecipient[];
  readonly recipientEmail: string | null;
  readonly contactId?: number;
  /** What the team is asked to check its credits on. */
  readonly submission: Submission | null;
  readonly submissionWorks: readonly Pick<SubmissionWorkEntry, 'work' | 'order' | 'deletedDate'>[];
  readonly shares: readonly InviteShare[];
}

export interface InviteRecipient {
  readonly profile: Profile;
  readonly dateClaimed: number | null;
  /** The organisations that the person is asked to represent. */
  readonly managedReps: readonly { readonly managedProfile: Profile }[];
}

/** One time that the link was sent on. */
export interface InviteShare {
  readonly dateCreated: number;
  readonly shareType: string;
}
