import type { Member } from '../profile/members';
import { getMember, requireStaff } from '../profile/profileRights';
import type { Call } from '../server/call';
import type { Handler } from '../server/router';

/** What staff alone may do with the profile that a path names. */
export function forStaff(act: (call: Call, member: Member) => ReturnType<Handler>): Handler {
  return (call) => {
    requireStaff(call);
    return act(call, getMember(call));
  };
}
