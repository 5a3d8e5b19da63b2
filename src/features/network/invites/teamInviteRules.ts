import type { Work } from '@/domain/works/work';

import type { Invite } from '../invite';
import { getLastShareDate } from '../inviteRules';

/** The last invite that went to each person alone, by profile id. */
export function buildInvitesByProfileId(invites: readonly Invite[]): ReadonlyMap<number, Invite> {
  const latest = new Map<number, Invite>();
  for (const invite of invites) {
    const [recipient, ...others] = invite.recipients;
    if (!recipient || others.length > 0 || invite.shares.length === 0) continue;
    const known = latest.get(recipient.profile.id);
    if (!known || getLastShareDate(known) < getLastShareDate(invite))
      latest.set(recipient.profile.id, invite);
  }
  return latest;
}

export function isWorkJustPosted(works: readonly Pick<Work, 'dateCreated'>[], seconds = 3600): boolean {
  return works.some(({ dateCreated }) => Date.now() - dateCreated < seconds * 1000);
}
