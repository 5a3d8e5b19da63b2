import { changeAccount } from '../profile/changeMember';
import type { Member } from '../profile/members';

/** Whom another company says somebody is. */
export interface Identity {
  readonly provider: Provider;
  readonly userId: string;
  readonly email: string | null;
  readonly fullName: string | null;
}

const providers = ['google', 'facebook', 'apple'] as const;
export type Provider = (typeof providers)[number];

/** Members who come in without a password; a plain code means them. */
const USUAL: Readonly<Record<Provider, string>> = {
  google: 'saoirsekilbannon@example.com',
  facebook: 'dariomontalvetti@example.com',
  apple: 'dariomontalvetti@example.com',
};

/**
 * Reads a code that a provider gave the app. What follows a colon is the address of its owner, as in
 * "code:ana.silva@example.com"; "code:" is an account without one. A plain code means the usual owner.
 */
export function readIdentity(
  provider: Provider,
  code: string | null,
  usual: string | null = USUAL[provider],
): Identity {
  const email = /:(.*)$/.exec(code ?? '')?.[1] ?? usual;
  return {
    provider,
    userId: `${provider}-${email || 'nobody'}`,
    email: email || null,
    fullName: email ? getName(email) : null,
  };
}

/** From now on this account elsewhere opens the member's here. */
export function connect(member: Member, { provider, userId }: Identity) {
  member.identities = [...new Set([...(member.identities ?? []), userId])];
  changeAccount(member, { [`${provider}Authorized`]: true });
}

export function disconnect(member: Member, provider: Provider) {
  member.identities = member.identities?.filter((userId) => !userId.startsWith(`${provider}-`));
  changeAccount(member, { [`${provider}Authorized`]: false });
}

/** What opened one account opens the other one, too. */
export function shareIdentities(from: Member, to: Member) {
  to.identities = [...(to.identities ?? []), ...(from.identities ?? [])];
  for (const provider of providers)
    if (from.account[`${provider}Authorized`]) changeAccount(to, { [`${provider}Authorized`]: true });
}

/** "ana.silva@example.com" is Ana Silva. */
function getName(email: string): string {
  const words = (email.split('@')[0] ?? '').split(/[._-]+/).filter(Boolean);
  return words.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join(' ');
}
