import type { Db } from '../db';
import { members } from '../profile/members';
import { showProfile } from '../profile/showProfile';
import type { Call } from '../server/call';
import { works } from '../work/works';

/** Sent to somebody who is credited here but never joined. */
export interface StoredInvite {
  readonly id: number;
  readonly token: string;
  readonly senderId: number;
  readonly recipientId: number;
  readonly dateCreated: number;
}

/** Everybody who never joined was invited by the one who credited them last. */
export function invites(db: Db): readonly StoredInvite[] {
  const unclaimed = db
    .get(members)
    .all.filter(({ profile }) => profile.profileType === 'creative' && profile.securityLevel === 0);
  return unclaimed.flatMap(({ id }) => {
    const [work] = db.get(works).creditedTo(id);
    const token = (Math.imul(id, 0xc2b2ae35) >>> 0).toString(36);
    return work
      ? [{ id, token, senderId: work.uploaderProfileId, recipientId: id, dateCreated: work.dateCreated }]
      : [];
  });
}

export function showInvite(call: Call, token: string | null) {
  const invite = call.db.get(invites).find((one) => one.token === token);
  const sender = invite && call.db.get(members).byId(invite.senderId);
  const recipient = invite && call.db.get(members).byId(invite.recipientId);
  if (!sender || !recipient) return null;
  return {
    id: invite.id,
    token: invite.token,
    dateCreated: invite.dateCreated,
    sender: showProfile(call, sender),
    recipients: [{ profile: showProfile(call, recipient), dateClaimed: null, managedReps: [] }],
    recipientEmail: null,
    submission: null,
    submissionWorks: [],
    shares: [],
  };
}
