import type { ProfileAccount } from '@/features/profile/profile';

import { emailSettings } from '../notifications/emailSettings';
import type { Call } from '../server/call';
import { works } from '../work/works';
import { accountOwners } from './accountOwners';
import type { Member } from './members';

/** What only the member, who acts for them and staff may know. */
export function showAccount(call: Call, member: Member): ProfileAccount {
  const owners = call.db.get(accountOwners).of(member.id);
  return {
    ...member.account,
    emailSettings: call.db.get(emailSettings).of(member.id),
    privateWorkCount: countPrivateWorks(call, member),
    ...(owners.length > 0 && { accountOwners: owners }),
  };
}

const countPrivateWorks = ({ db }: Call, { id }: Member) =>
  db
    .get(works)
    .creditedTo(id)
    .filter(({ isPrivate, deletedDate }) => isPrivate && !deletedDate).length;
