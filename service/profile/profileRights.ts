import { Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { collaborators } from './collaborators';
import { follows } from './follows';
import { type Member, members } from './members';
import { reps } from './reps';

const STAFF = 35;

/** The profile that a path names; an old slug leads to it too. */
export function getMember(call: Call, name = 'slug'): Member {
  const member = call.db.get(members).bySlug(call.param(name));
  if (!member) throw new Refusal('notFound', 'Profile not found');
  return member;
}

/** The viewer's own profile, or one that they speak for. */
export const isOwn = (call: Call, { id }: Member) =>
  !!call.viewer && call.db.get(reps).isOwn(call.viewer.id, id);

/** The viewer and this member follow each other, or made something together. */
export const isConnected = ({ db, viewer }: Call, { id }: Member) =>
  !!viewer &&
  (db.get(follows).connections(viewer.id).includes(id) || db.get(collaborators).has(viewer.id, id));

export const isStaff = (member: Member | null) => !!member && member.profile.securityLevel >= STAFF;

/** The profile that a path names, where only its owner, its reps and staff may read or change. */
export function getOwnMember(call: Call, name = 'slug'): Member {
  const member = getMember(call, name);
  if (!isOwn(call, member) && !isStaff(call.member)) {
    throw new Refusal('unauthorized', 'This profile is somebody else’s.');
  }
  return member;
}

export function requireStaff(call: Call) {
  if (!isStaff(call.member)) throw new Refusal('unauthorized', 'Only staff do this.');
}
