import { emailSettings } from '../notifications/emailSettings';
import { accountOwners } from '../profile/accountOwners';
import type { Member } from '../profile/members';
import { showFullProfile } from '../profile/showProfile';
import type { Call } from '../server/call';
import { works } from '../work/works';

/** What a member's own app knows of them. */
export function showSession(call: Call, member: Member) {
  const { detail, ...profile } = showFullProfile(call, member);
  const owners = call.db.get(accountOwners).of(member.id);
  return {
    profile,
    detail,
    account: {
      ...member.account,
      emailSettings: call.db.get(emailSettings).of(member.id),
      privateWorkCount: countPrivateWorks(call, member),
      ...(owners.length > 0 && { accountOwners: owners }),
    },
    legacySession: false,
  };
}

const countPrivateWorks = ({ db }: Call, { id }: Member) =>
  db
    .get(works)
    .creditedTo(id)
    .filter(({ isPrivate, deletedDate }) => isPrivate && !deletedDate).length;
