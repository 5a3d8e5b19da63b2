import type { Member } from '../profile/members';
import { showDetail, showProfile } from '../profile/showProfile';
import type { Call } from '../server/call';

/** What a member's own app knows of them; a visitor's session is empty. */
export function showSession(call: Call, member: Member | null) {
  if (!member) return {};
  return {
    profile: showProfile(call, member),
    detail: showDetail(call, member),
    account: member.account,
    legacySession: false,
  };
}
