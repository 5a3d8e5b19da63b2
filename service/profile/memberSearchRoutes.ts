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

interface Place {
  readonly lat: number;
  readonly lon: number;
}

function getMiles(from: Place, city: object | null | undefined): number {
  if (!city || !('lat' in city) || !('lon' in city)) return Infinity;
  const toRadians = (degrees: unknown) => (Number(degrees) * Math.PI) / 180;
  const [lat, lon, otherLat, otherLon] = [from.lat, from.lon, city.lat, city.lon].map(toRadians);
  const chord =
    Math.sin((otherLat! - lat!) / 2) ** 2 +
    Math.cos(lat!) * Math.cos(otherLat!) * Math.sin((otherLon! - lon!) / 2) ** 2;
  return 7918 * Math.asin(Math.sqrt(chord));
}
