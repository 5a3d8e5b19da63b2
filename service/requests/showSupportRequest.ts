import { members } from '../profile/members';
import { showProfile } from '../profile/showProfile';
import type { Call } from '../server/call';
import type { StoredSupportRequest } from './supportRequests';

export function showSupportRequest(call: Call, request: StoredSupportRequest) {
  const { id, profileId, requestStatus } = request;
  return { id, requestStatus, profile: showParty(call, profileId) };
}

export function showToStaff(call: Call, request: StoredSupportRequest) {
  const { profileId, requesterId, updatedById, notes: _notes, ...rest } = request;
  return {
    ...rest,
    profile: showParty(call, profileId),
    requester: showParty(call, requesterId),
    updatedBy: updatedById === null ? null : showParty(call, updatedById),
  };
}

function showParty(call: Call, id: number) {
  const member = call.db.get(members).byId(id);
  if (!member) throw new Error(`There is no member ${id}`);
  return showProfile(call, member);
}
