import type { Member } from '../profile/members';
import { showAccount } from '../profile/showAccount';
import { showFullProfile } from '../profile/showProfile';
import type { Call } from '../server/call';

/** What a member's own app knows of them. */
export function showSession(call: Call, member: Member) {
  const { detail = {}, account = showAccount(call, member), ...profile } = showFullProfile(call, member);
  return { profile, detail, account, legacySession: false };
}
