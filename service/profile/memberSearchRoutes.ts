import { getMiles } from '../places/getMiles';
import type { Call } from '../server/call';
import { showPage } from '../server/pages';
import type { Routes } from '../server/router';
import { follows } from './follows';
import { type Member, members } from './members';
import { showWithWorks } from './networkRoutes';
import { isListed } from './profileRights';

export const memberSearchRoutes: Routes = {
  /** Members who fit what is asked for, the best known first. */
  'GET /v2/discover/top-profiles': (call) => {
    const fame = ({ id }: Member) => call.db.get(follows).of(id).size;
    const found = call.db.get(members).all.filter(isListed(call)).filter(createMemberFilter(call));
    const best = found.sort((a, b) => fame(b) - fame(a));
    return showPage(call, 'profileWithWork', best, (member) => showWithWorks(call, member));
  },
};

function createMemberFilter(call: Call) {
  const levels = call.list('securityLevels').map(Number);
  const specialties = call.list('specialtyNames');
  const leftOut = call.list('excludeSpecialtyNames');
  const place = { lat: call.number('lat', NaN), lon: call.number('lon', NaN) };
  const reach = call.number('maxDistanceMiles', 80);

  return ({ profile, detail }: Member) =>
    (levels.length === 0 || levels.includes(profile.securityLevel)) &&
    (specialties.length === 0 || specialties.includes(profile.defaultSpecialtyName)) &&
    !leftOut.includes(profile.defaultSpecialtyName) &&
    !(call.flag('excludeOrgs') && profile.profileType === 'organization') &&
    (Number.isNaN(place.lat) || getMiles(place, detail.city) <= reach);
}
