import type { Work } from '@/domain/works/work';

import type { Invite } from '../invite';
import { getLastShareDate } from '../inviteRules';

/** The last invite that went to each person alone, by profile id. */
export function buildInvitesByProfileId(invites: readonly Invite[]): ReadonlyMap<number, Invite> {
  return getLatestInvites(invites, ({ recipients }) =>
    recipients.length === 1 ? recipients[0]?.profile.id : undefined,
  );
}

/** The invite that went to each contact last. */
export function buildInvitesByContactId(invites: readonly Invite[]): ReadonlyMap<number, Invite> {
  return getLatestInvites(invites, ({ contactId }) => contactId);
}

function getLatestInvites(
  invites: readonly Invite[],
  getId: (invite: Invite) => number | null | undefined,
): ReadonlyMap<number, Invite> {
  const latest = new Map<number, Invite>();
  for (const invite of invites) {
    const id = getId(invite);
    if (id === undefined || id === null || invite.shares.length === 0) continue;
    const known = latest.get(id);
    if (!known || getLastShareDate(known) < getLastShareDate(invite)) latest.set(id, invite);
  }
  return latest;
}

export function isWorkJustPosted(works: readonly Pick<Work, 'dateCreated'>[], seconds = 3600): boolean {
  return works.some(({ dateCreated }) => Date.now() - dateCreated < seconds * 1000);
}
