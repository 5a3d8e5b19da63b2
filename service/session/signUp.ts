import { changeAccount, changeDetail, changeProfile } from '../profile/changeMember';
import { createAddress } from '../profile/createMembers';
import { addNewMember } from '../profile/createNewMember';
import { tellOfArrival } from '../profile/memberNews';
import { type Member, members } from '../profile/members';
import { NAMELESS } from '../profile/people';
import { record, type RecordGroup } from '../server/answers';
import type { Call } from '../server/call';
import { accounts, hasAccount } from './accounts';
import { invites } from './invites';
import { signupPaths } from './visitRoutes';

const PENDING = 10;

interface Newcomer {
  readonly email: string;
  readonly fullName?: string | null;
  /** The invite that a mailed link brought along. */
  readonly inviteToken?: string | null;
}

/** Logs in whoever has this address, or opens an account for them. */
export function comeIn(call: Call, newcomer: Newcomer): RecordGroup {
  const known = call.db.get(accounts).byEmail(newcomer.email);
  return known && hasAccount(known) ? welcome(call, known, newcomer, false) : signUp(call, newcomer, known);
}

/**
 * Opens an account and logs it in. It takes over the profile that others had made for this person: the one that the visitor
 * chose, or the one that waits for this address, where it is surely theirs.
 */
export function signUp(call: Call, newcomer: Newcomer, waiting: Member | null = null): RecordGroup {
  const { email, fullName } = newcomer;
  const member =
    findChosenProfile(call) ??
    waiting ??
    addNewMember(call.db, fullName || NAMELESS, { profileType: 'creative' });
  changeProfile(member, { securityLevel: PENDING });
  changeDetail(member, { joinDate: Date.now() });
  changeAccount(member, { email, dateCheckedActivity: Date.now() });
  member.admin = { ...member.admin, emails: [createAddress(email)] };
  return welcome(call, member, newcomer, true);
}

/** Nobody takes a profile that has its member already. */
function findChosenProfile(call: Call): Member | null {
  const { claimProfileSlug, inviteRecipientProfileId } = call.body;
  const known = call.db.get(members);
  const chosen =
    typeof claimProfileSlug === 'string'
      ? known.bySlug(claimProfileSlug)
      : known.byId(Number(inviteRecipientProfileId));
  const { securityLevel, profileType } = chosen?.profile ?? {};
  return securityLevel === 0 && profileType === 'creative' ? chosen : null;
}

/** A visitor's invite is claimed by whoever they turn out to be. */
function welcome(call: Call, member: Member, { inviteToken }: Newcomer, isNewProfile: boolean): RecordGroup {
  const token = inviteToken ?? call.login.inviteToken;
  const invite = call.db.get(invites).byToken(token);
  if (invite && isNewProfile) {
    changeAccount(member, { signupInvite: { token: invite.token, submissionId: invite.submissionId } });
    invite.claims.set(member.id, Date.now());
  }
  if (isNewProfile) {
    call.db.get(signupPaths).set(member.id, call.bodyText('conversionPath') ?? '');
    tellOfArrival(call.db, member);
  }
  call.login.switchTo(member);
  return record('signupResult', { isNewProfile, inviteClaimed: invite?.token ?? null });
}
