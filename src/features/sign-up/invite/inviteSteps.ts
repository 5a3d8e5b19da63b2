import type { Invite, InviteRecipient } from '@/features/network/invite';
import { getUnclaimedInviteRecipients } from '@/features/network/inviteRules';

export type InviteStep = 'initial' | 'confirmIdentity';

export function parseInviteStep(value: unknown): InviteStep {
  return value === 'confirmIdentity' ? value : 'initial';
}

/** What the visitor is asked for decides how the flow begins. */
type InviteKind = 'contact' | 'submission' | 'profile' | 'orgRep';

export function getInviteKind({
  recipients,
  submission,
  submissionWorks,
}: Pick<Invite, 'recipients' | 'submission' | 'submissionWorks'>): InviteKind {
  const [recipient, ...others] = recipients;
  if (!recipient) return 'contact';
  if (submission && submissionWorks.length > 0) return 'submission';
  return others.length === 0 && recipient.managedReps.length > 0 ? 'orgRep' : 'profile';
}

/** Whom the visitor said they are, or the only one that they can be. */
export function getSelectedRecipient(
  { recipients }: Pick<Invite, 'recipients'>,
  profileId: number | null,
): InviteRecipient | null {
  const chosen = profileId === null ? null : recipients.find(({ profile }) => profile.id === profileId);
  if (chosen) return chosen;
  return recipients.length === 1 ? (getUnclaimedInviteRecipients(recipients)[0] ?? null) : null;
}

/** The organisation that is asked to come by itself, not through somebody who represents it. */
export function getInvitedOrganisation(invite: Pick<Invite, 'recipients'>, profileId: number | null) {
  const selected = getSelectedRecipient(invite, profileId)?.profile;
  if (selected?.profileType === 'organization') return selected;

  const [only, ...others] = invite.recipients;
  const isAlone = only && others.length === 0 && only.managedReps.length === 0;
  return isAlone && only.profile.profileType === 'organization' ? only.profile : null;
}
