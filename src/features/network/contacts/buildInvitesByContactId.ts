import type { Invite } from '../invite';
import { getLastShareDate } from '../inviteRules';

/** The invite that went to each contact last. */
export function buildInvitesByContactId(invites: readonly Invite[]): ReadonlyMap<number, Invite> {
  const latest = new Map<number, Invite>();
  for (const invite of invites) {
    if (invite.contactId === undefined || invite.contactId === null || invite.shares.length === 0) continue;
    const known = latest.get(invite.contactId);
    if (!known || getLastShareDate(known) < getLastShareDate(invite)) latest.set(invite.contactId, invite);
  }
  return latest;
}
