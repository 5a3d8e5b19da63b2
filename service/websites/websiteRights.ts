import { getOwnMember, mayManage } from '../profile/profileRights';
import { Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { type Website, websites } from './websites';

/** The website of the profile that a path names, for those who manage it; it is made when there is none. */
export const openOwnWebsite = (call: Call): Website => call.db.get(websites).open(getOwnMember(call));

/** The website whose number stands in the path, for those who manage it. */
export function getOwnWebsite(call: Call): Website {
  const website = call.db.get(websites).byId(Number(call.param('website')));
  call.requireMember();
  if (!website || !mayManage(call, website.member)) {
    throw new Refusal('unauthorized', 'Only this member can do that.');
  }
  return website;
}
