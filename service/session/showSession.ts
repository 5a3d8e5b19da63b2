import type { Member } from '../profile/members';
import { showFullProfile } from '../profile/showProfile';
import type { Call } from '../server/call';

/** What a member's own app knows of them; a visitor's session is empty. */
export function showSession(call: Call, member: Member | null) {
  if (!member) return {};
  const { detail, ...profile } = showFullProfile(call, member);
  return {
    profile,
    detail,
    account: member.account,
    legacySession: false,
  };
}
