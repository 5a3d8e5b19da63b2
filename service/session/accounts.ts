import type { Db } from '../db';
import { type Member, members } from '../profile/members';
import { Refusal } from '../server/answers';
import { connect, type Identity, type Provider, readIdentity } from './identities';

/** Everybody's, until they choose another. */
const FIRST_PASSWORD = 'pelgra';
const SHORTEST_PASSWORD = 6;
/** These never chose one, and come in through another company. */
const PROVIDERS: Readonly<Record<string, Provider>> = {
  saoirsekilbannon: 'google',
  dariomontalvetti: 'facebook',
};

/** By which address, password or account elsewhere members come in. */
export class Accounts {
  private readonly passwords = new Map<number, string>();

  constructor(private readonly db: Db) {
    for (const member of db.get(members).all.filter(hasAccount)) {
      const provider = PROVIDERS[member.profile.slug];
      if (!provider) this.passwords.set(member.id, FIRST_PASSWORD);
      if (provider || member.account.googleAuthorized)
        connect(member, readIdentity(provider ?? 'google', null, member.account.email));
    }
  }

  /** The member whose address this is; else a profile that waits for the one who reads it. */
  byEmail(email: string): Member | null {
    const found = this.db
      .get(members)
      .all.filter((one) => isPerson(one) && getAddresses(one).includes(normalise(email)));
    return found.find(hasAccount) ?? found[0] ?? null;
  }

  /** The member whose account with another company this is. */
  byIdentity({ userId }: Identity): Member | null {
    const { all } = this.db.get(members);
    return all.find((one) => hasAccount(one) && one.identities?.includes(userId)) ?? null;
  }

  hasPassword({ id }: Member): boolean {
    return this.passwords.has(id);
  }

  isPassword({ id }: Member, password: string): boolean {
    return this.passwords.get(id) === password;
  }

  setPassword({ id }: Member, password: string) {
    this.passwords.set(id, checkNewPassword(password));
  }
}

export const accounts = (db: Db) => new Accounts(db);

/** Nobody logs in as a business: its people do, each as themselves. */
const isPerson = ({ profile, admin }: Member) => profile.profileType === 'creative' && !admin.deletedDate;

/** Whether somebody logs in here; profiles that others made for a credit have no account yet. */
export const hasAccount = (member: Member) => isPerson(member) && member.profile.securityLevel > 0;

export function checkNewPassword(password: string): string {
  if (password.length < SHORTEST_PASSWORD)
    throw new Refusal('userError', `Your password needs at least ${SHORTEST_PASSWORD} characters.`);
  return password;
}

/** No mail reaches this address: it bounced, or its owner complained. */
export const isSuppressed = (member: Member, email: string) =>
  member.admin.emails.some((one) => normalise(one.email) === normalise(email) && !!one.suppressionReason);

const getAddresses = ({ account, admin }: Member) =>
  [account.email, ...admin.emails.map(({ email }) => email)].flatMap((email) =>
    email ? normalise(email) : [],
  );

const normalise = (email: string) => email.trim().toLowerCase();
