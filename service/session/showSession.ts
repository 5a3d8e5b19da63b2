import type { Member } from '../profile/members';
import { showFullProfile } from '../profile/showProfile';
import type { Call } from '../server/call';
import { works } from '../work/works';

/** What a member's own app knows of them; a visitor's session is empty. */
export function showSession(call: Call, member: Member | null) {
  if (!member) return {};
  const { detail, ...profile } = showFullProfile(call, member);
  return {
    profile,
    detail,
    account: { ...member.account, privateWorkCount: countPrivateWorks(call, member) },
    legacySession: false,
  };
}

const countPrivateWorks = ({ db }: Call, { id }: Member) =>
  db
    .get(works)
    .creditedTo(id)
    .filter(({ isPrivate, deletedDate }) => isPrivate && !deletedDate).length;
