import type { OrgSettings } from '@/domain/profile/profile';

import { record, records } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { accountOwners } from './accountOwners';
import { changeAccount } from './changeMember';
import { members } from './members';
import { getOwnMember, requireStaff } from './profileRights';
import { reps } from './reps';
import { showProfile } from './showProfile';

/** Accounts behind profiles: who owns them, who speaks for them, what they are linked to. */
export const accountRoutes: Routes = {
  'GET /v2/account-owner/:id/owned-profiles': (call) => {
    const ownerId = Number(call.param('id'));
    if (ownerId !== call.member.id) requireStaff(call);
    return showOwned(call, ownerId);
  },
  'POST /v2/account-owner/:id/update': (call) => {
    requireStaff(call); // everybody else asks our support
    const { ownerProfileId: _owner, ...changes } = call.plainBody;
    call.db.get(accountOwners).change(Number(call.param('id')), changes);
  },

  'POST /v2/profiles/:slug/rep-org-settings': (call) => {
    const member = getOwnMember(call);
    changeAccount(member, {
      orgSettings: { ...member.account.orgSettings, ...(call.plainBody as OrgSettings) },
    });
  },
  'GET /v2/profiles/:slug/customer': (call) => {
    const { profileLevel } = getOwnMember(call).profile;
    const card = { defaultCardBrand: 'visa', defaultCardLast4: '4242' };
    return record('customerInfo', profileLevel === 'basic' ? null : card);
  },
};

function showOwned(call: Call, ownerId: number) {
  const owned = call.db
    .get(reps)
    .by(ownerId)
    .filter(({ isOwner }) => isOwner);
  const profiles = owned.flatMap(({ organisationId }) => call.db.get(members).byId(organisationId) ?? []);
  return records(
    'profile',
    profiles.filter(({ admin }) => !admin.deletedDate).map((member) => showProfile(call, member)),
  );
}
