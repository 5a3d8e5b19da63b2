import { OrganizationAccountTypes } from '@/core/vocabulary/enums';

import { record, Refusal } from '../server/answers';
import type { Routes } from '../server/router';
import { uploads } from '../uploads/uploads';
import { changeDetail, changeProfile } from './changeMember';
import { addNewMember } from './createNewMember';
import { moveTo } from './profileEditRoutes';
import { getNamedMember, getOwnMember } from './profileRights';
import { reps } from './reps';
import { showFullProfile } from './showProfile';

const PENDING = 10;
const REJECTED = 15;

/** Organisations that members found here, and the signs by which people know them. */
export const newOrganisationRoutes: Routes = {
  'POST /v2/organizations/add-with-owner/:slug': (call) => {
    const owner = getOwnMember(call);
    const type = call.sentChoice('organizationAccountType', Object.values(OrganizationAccountTypes));
    const name = call.bodyText('fullName')?.trim();
    if (owner.profile.securityLevel === REJECTED)
      throw new Refusal('unauthorized', 'Only approved members can add a business.');
    if (!type || !name) throw new Refusal('userError', 'Please say what your business is, and its name.');

    const organisation = addNewMember(call.db, name, {
      profileType: 'organization',
      organizationAccountType: type,
      defaultSpecialtyName: call.bodyText('defaultSpecialtyName') ?? 'Other',
      securityLevel: PENDING,
    });
    changeDetail(organisation, { joinDate: Date.now() });
    moveTo(organisation, call.body.city);
    const title = call.bodyText('title') ?? 'Owner';
    call.db.get(reps).addOwner({ memberId: owner.id, organisationId: organisation.id, title });
    return record('profile', showFullProfile(call, organisation));
  },

  'POST /v2/uploads/logo-signed': (call) => {
    const organisation = getNamedMember(call);
    const uuid = call.bodyText('uuid') ?? '';
    if (!call.db.get(uploads).get(uuid))
      throw new Refusal('badRequest', 'Your file didn’t reach us. Please send it again.');
    changeProfile(organisation, { logoUuid: uuid });
  },
  'POST /v2/uploads/remove-logo': (call) => changeProfile(getNamedMember(call), { logoUuid: null }),
};
