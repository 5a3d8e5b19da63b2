import { members } from '../profile/members';
import { getOwnMember } from '../profile/profileRights';
import { record, records } from '../server/answers';
import type { Routes } from '../server/router';
import { invites, showInvite } from './invites';

export const inviteRoutes: Routes = {
  'GET /v2/invites/:token': (call) =>
    record('invite', showInvite(call, call.db.get(invites).byToken(call.param('token')))),

  'POST /v2/profiles/:slug/invites-sent-to-profiles': (call) => {
    const { id } = getOwnMember(call);
    const wanted = Array.isArray(call.body.profileIds) ? call.body.profileIds.map(Number) : [];
    const sent = call.db
      .get(invites)
      .all.filter((one) => one.senderId === id && one.recipientIds.some((other) => wanted.includes(other)));
    return records(
      'invite',
      sent.map((one) => showInvite(call, one)),
    );
  },

  'GET /v2/multi-profile-invite': (call) => {
    const { id: senderId } = call.member;
    const ids = call.list('profileIds').map(Number);
    const recipients = ids.filter((id) => call.db.get(members).byId(id)?.profile.securityLevel === 0);
    if (recipients.length === 0) return record('invite', null);
    const known = call.db.get(invites);
    const isSame = (others: readonly number[]) => String(others) === String(recipients);
    const sent = known.all.find((one) => one.senderId === senderId && isSame(one.recipientIds));
    return record('invite', showInvite(call, sent ?? known.add(senderId, recipients)));
  },
};
