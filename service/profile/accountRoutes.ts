import type { OrgSettings } from '@/features/profile/profile';

import { record, records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { accountOwners } from './accountOwners';
import { changeAccount } from './changeMember';
import { members } from './members';
import { getOwnMember, isStaff, requireStaff } from './profileRights';
import { reps } from './reps';
import { showProfile } from './showProfile';

/** Accounts behind profiles: who owns them, who speaks for them, what they are linked to. */
export const accountRoutes: Routes = {
  'GET /v2/profiles/:slug/linked-accounts': (call) => showOwned(call, getOwnMember(call).id),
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
  'POST /v2/profiles/:slug/unlink-ownership': (call) => {
    const { id } = getOwnMember(call);
    const known = call.db.get(reps);
    const rep = known.of(id).find(({ memberId }) => memberId === call.member.id);
    if (rep) known.remove(rep);
  },
  'POST /v2/reps/:id': (call) => {
    const known = call.db.get(reps);
    const rep = known.all.find(({ id }) => id === Number(call.param('id')));
    if (!rep || (!known.isOwn(call.member.id, rep.organisationId) && !isStaff(call.member))) {
      throw new Refusal('unauthorized', 'You can’t change this team.');
    }
    const { title, displayPublicly, displayPosition, sendNotifications } = call.body;
    if (typeof title === 'string') rep.title = title;
    if (typeof displayPublicly === 'boolean') rep.displayPublicly = displayPublicly;
    if (typeof displayPosition === 'number') rep.displayPosition = displayPosition;
    if (typeof sendNotifications === 'boolean') rep.sendNotifications = sendNotifications;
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
    profiles.map((member) => showProfile(call, member)),
  );
}
