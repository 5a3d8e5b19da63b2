import { forStaff } from '../administration/staffRoute';
import type { Db } from '../db';
import { records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Handler, Routes } from '../server/router';
import { type Member, members } from './members';
import { getMember, getOwnMember } from './profileRights';
import { reps } from './reps';
import { showProfile } from './showProfile';

/** Profiles that staff put under one login, besides the organisations that somebody owns. */
class Links {
  private readonly pairs: [number, number][] = [];

  of(id: number): number[] {
    return this.pairs.flatMap((pair) => (pair.includes(id) ? pair.filter((other) => other !== id) : []));
  }

  add(one: number, other: number) {
    if (!this.of(one).includes(other)) this.pairs.push([one, other]);
  }

  remove(one: number, other: number) {
    const index = this.pairs.findIndex((pair) => pair.includes(one) && pair.includes(other));
    if (index >= 0) this.pairs.splice(index, 1);
  }
}

const links = (_db: Db) => new Links();

/** What one login opens. */
export const linkedAccountRoutes: Routes = {
  'GET /v2/profiles/:slug/linked-accounts': (call) => {
    const { id } = getOwnMember(call);
    const owned = call.db
      .get(reps)
      .by(id)
      .filter(({ isOwner }) => isOwner);
    const ids = [...owned.map(({ organisationId }) => organisationId), ...call.db.get(links).of(id)];
    const linked = ids.flatMap((one) => call.db.get(members).byId(one) ?? []);
    const standing = linked.filter(({ admin }) => !admin.deletedDate);
    return records(
      'profile',
      standing.map((one) => showProfile(call, one)),
    );
  },
  'POST /v2/profiles/:slug/unlink-ownership': (call) => unlink(call, call.member, getLinked(call)),

  'POST /v2/admin/profiles/:slug/link-account/:other': forStaff((call, member) => {
    const other = getMember(call, 'other');
    if (other === member) throw new Refusal('userError', 'These are one and the same profile.');
    call.db.get(links).add(member.id, other.id);
  }),
  'POST /v2/admin/profiles/:slug/unlink-account/:other': forStaff((call, member) =>
    unlink(call, member, getMember(call, 'other')),
  ),
};

/** The profile that a path names, if the member's login opens it. */
function getLinked(call: Call): Member {
  const other = getMember(call);
  const isLinked = call.db.get(links).of(call.member.id).includes(other.id);
  return isLinked ? other : getOwnMember(call);
}

function unlink(call: Call, member: Member, other: Member): ReturnType<Handler> {
  const known = call.db.get(reps);
  const rep = known.of(other.id).find(({ memberId }) => memberId === member.id);
  if (rep) known.dismiss(rep);
  call.db.get(links).remove(member.id, other.id);
}
