import { type Member, members } from '../profile/members';
import { mayManage } from '../profile/profileRights';
import { Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { calls, type StoredCall } from './calls';

/** The magazine with this id, for those who speak for it and for staff. */
export function getManagedMagazine(call: Call, id: unknown): Member {
  call.requireMember();
  const magazine = call.db.get(members).byId(Number(id));
  if (!magazine) throw new Refusal('notFound', 'Profile not found');
  if (!mayManage(call, magazine))
    throw new Refusal('unauthorized', 'Only those who speak for this magazine can do that.');
  return magazine;
}

/** The call with this id, for those who look after it. */
export function getManagedCall(call: Call, id: unknown): StoredCall {
  call.requireMember();
  const found = call.db.get(calls).byId(Number(id));
  if (!found) throw new Refusal('notFound', 'Category not found');
  getManagedMagazine(call, found.ownerId);
  return found;
}
