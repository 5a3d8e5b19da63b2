import { record } from '../server/answers';
import type { Routes } from '../server/router';
import { addCover, cropCover } from '../uploads/coverPictures';
import { showWork } from '../work/showWork';
import { canSeeWork } from '../work/workRights';
import { changeProfile } from './changeMember';
import { findHeroWork } from './heroes';
import { getNamedMember } from './profileRights';

/** The wide picture at the top of an organisation's page. */
export const heroRoutes: Routes = {
  'GET /v2/works/by-hero-uuid/:uuid': (call) => {
    const work = findHeroWork(call.db, call.param('uuid'));
    const isOpen = !!work && canSeeWork(call.db, call.viewer, work);
    return record('work', isOpen ? showWork(call, work) : null);
  },

  'POST /v2/uploads/profile-hero': async (call) => {
    const organisation = getNamedMember(call);
    const work = await addCover(call, organisation);
    changeProfile(organisation, { heroUuid: work.uuid });
    return record('hero', { work: showWork(call, work) });
  },
  'POST /v2/crop-profile-hero': async (call) => {
    const organisation = getNamedMember(call);
    changeProfile(organisation, { heroUuid: await cropCover(call, organisation) });
  },
  'POST /v2/uploads/remove-profile-hero': (call) => changeProfile(getNamedMember(call), { heroUuid: null }),
};
