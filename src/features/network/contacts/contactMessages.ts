import type { Profile } from '@/domain/profile/profile';
import { getFirstName } from '@/domain/profile/profileNames';

type Sender = Pick<Profile, 'profileType'>;

/** What a contact is called in a greeting; null where the entry holds no name of a person. */
export function getContactFamiliarName(name: string): string | null {
  if (/[@<\d]/.test(name)) return null;
  const whole = name.trim();
  const first = getFirstName(whole);
  if (!first.includes(',')) return first || null;

  const comma = whole.indexOf(',');
  const last = whole.slice(0, comma).trim();
  const given = whole.slice(comma + 1).trim();
  if (last && given && !/\s/.test(last + given)) return given;
  return first.replace(/,$/, '') || null;
}

const getSenderWord = ({ profileType }: Sender) => (profileType === 'organization' ? 'us' : 'me');

export function getDefaultMessageBody(message: {
  readonly contactName: string | null;
  readonly referringProfile: Sender;
  readonly inviteUrl: string;
}): string {
  const { contactName, referringProfile, inviteUrl } = message;
  const greeting = contactName ? `Hey ${contactName}!` : 'Hey!';
  return `${greeting} You should join ${getSenderWord(referringProfile)} on Pelgra:\n\n${inviteUrl}`;
}

export function getDefaultEmailSubject({
  contactName,
  referringProfile,
}: {
  readonly contactName: string | null;
  readonly referringProfile: Sender;
}): string {
  const request = `onnect with ${getSenderWord(referringProfile)} on Pelgra`;
  return contactName ? `${contactName}, c${request}` : `C${request}`;
}
