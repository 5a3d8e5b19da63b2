import type { Profile } from '@/domain/profile/profile';
import type { Invite, InviteRecipient } from '@/features/network/invite';

import { ana } from './members';

/** Somebody whom others credited, and who never joined. */
export function createRecipient({
  profile,
  ...recipient
}: Partial<Omit<InviteRecipient, 'profile'>> & {
  readonly profile?: Partial<Profile>;
} = {}): InviteRecipient {
  const unclaimed = { ...ana, id: 20, slug: 'ben', fullName: 'Ben Ito', securityLevel: 0 };
  return { profile: { ...unclaimed, ...profile }, dateClaimed: null, managedReps: [], ...recipient };
}

/** An invite of Ana's; to Ben unless said otherwise. */
export function createInvite(invite: Partial<Invite> = {}): Invite {
  return {
    id: 5,
    token: 'token',
    dateCreated: 1000,
    sender: ana,
    recipients: [createRecipient()],
    recipientEmail: null,
    submission: null,
    submissionWorks: [],
    shares: [],
    ...invite,
  };
}
