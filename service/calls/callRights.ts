import { type Member, members } from '../profile/members';
import { Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { speakFor } from '../session/speaker';
import { calls, type StoredCall } from './calls';

/** The magazine with this id, for those who speak for it and for staff. */
export function getManagedMagazine(call: Call, id: unknown): Member {
  call.requireMember();
  const magazine = call.db.get(members).byId(Number(id));
  if (!magazine) throw new Refusal('notFound', 'Profile not found');
  return speakFor(call, magazine).profile;
}

/** The call with this id, for those who look after it. */
export function getManagedCall(call: Call, id: unknown): StoredCall {
  call.requireMember();
  const found = call.db.get(calls).byId(Number(id));
  if (!found) throw new Refusal('notFound', 'Category not found');
  getManagedMagazine(call, found.ownerId);
  return found;
}
