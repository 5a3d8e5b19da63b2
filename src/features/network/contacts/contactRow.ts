import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { Collaborator } from '@/domain/profile/collaborator';
import type { Profile } from '@/domain/profile/profile';

import type { Contact } from '../contactList';
import type { Invite } from '../invite';
import { getInviteTime } from '../inviteRules';
import { formatPhoneNumber } from './formatPhoneNumber';

/** The member whom the contact turned out to be. */
export function getMemberProfile({ profile, collaborator }: Contact): Profile | null {
  return [profile, collaborator?.profile].find((one) => one && one.securityLevel > UnclaimedLevel) ?? null;
}

/** Somebody of whom others made a profile, which waits for them. */
export function getUnclaimedCollaborator({ collaborator }: Contact): Collaborator | null {
  return collaborator?.profile.securityLevel === UnclaimedLevel ? collaborator : null;
}

interface ContactNoteInputs {
  readonly contact: Contact;
  readonly pastInvite: Invite | string | null;
  /** Where an invite would go. */
  readonly phoneNumber: string | null;
  readonly regionCode: string | null;
}

/** What the member should know before they invite somebody. */
export function getContactNote(inputs: ContactNoteInputs): string {
  const { contact, pastInvite, phoneNumber, regionCode } = inputs;
  if (getMemberProfile(contact)) return 'Already on Pelgra';
  if (pastInvite) return `Invited ${getInviteTime(pastInvite)}`;

  const collaborator = getUnclaimedCollaborator(contact);
  if (collaborator) {
    const { count, profile } = collaborator;
    return count ? t('collabsWithYou', { count }) : (profile.defaultSpecialtyName ?? '');
  }
  const { connectionsCount } = contact;
  if (connectionsCount) return t('connectionsOnPelgra', { count: connectionsCount });
  return phoneNumber ? formatPhoneNumber(phoneNumber, regionCode) : (contact.emails[0] ?? '');
}
