import type { Member } from '../profile/members';
import { getMember, requireStaff } from '../profile/profileRights';
import { watchProfile } from '../profile/watchProfile';
import type { Call } from '../server/call';
import type { Handler } from '../server/router';

/** What staff alone may do with the profile that a path names. */
export function forStaff(act: (call: Call, member: Member) => ReturnType<Handler>): Handler {
  return (call) => {
    requireStaff(call);
    const member = getMember(call);
    watchProfile(call, member);
    return act(call, member);
  };
}
