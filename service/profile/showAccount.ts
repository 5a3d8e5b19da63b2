import type { ProfileAccount } from '@/domain/profile/profile';

import { emailSettings } from '../notifications/emailSettings';
import type { Call } from '../server/call';
import { works } from '../work/works';
import { accountOwners } from './accountOwners';
import { type Member, members } from './members';
import { reps } from './reps';

/** What only the member, who acts for them and staff may know. */
export function showAccount(call: Call, member: Member): ProfileAccount {
  const owners = call.db.get(accountOwners).of(member.id);
  return {
    ...member.account,
    ...getOrgSettings(call, member),
    emailSettings: call.db.get(emailSettings).of(member.id),
    privateWorkCount: countPrivateWorks(call, member),
    ...(owners.length > 0 && { accountOwners: owners }),
  };
}

/** An organisation that never said whom to turn to has its owner. */
function getOrgSettings({ db }: Call, { id, profile, account }: Member) {
  if (profile.profileType !== 'organization') return {};
  const owner = db
    .get(reps)
    .of(id)
    .find(({ isOwner }) => isOwner);
  const contactName = owner && db.get(members).byId(owner.memberId)?.profile.fullName;
  return { orgSettings: { contactName, contactEmail: account.email, ...account.orgSettings } };
}

const countPrivateWorks = ({ db }: Call, { id }: Member) =>
  db
    .get(works)
    .creditedTo(id)
    .filter(({ isPrivate, deletedDate }) => isPrivate && !deletedDate).length;
