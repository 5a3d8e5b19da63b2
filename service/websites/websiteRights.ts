import { getOwnMember } from '../profile/profileRights';
import type { Call } from '../server/call';
import { speakFor } from '../session/speaker';
import { type Website, websites } from './websites';

/** The website of the profile that a path names, for those who manage it; it is made when there is none. */
export const openOwnWebsite = (call: Call): Website => call.db.get(websites).open(getOwnMember(call));

/** The website whose number stands in the path, for those who manage it. */
export function getOwnWebsite(call: Call): Website {
  const website = call.db.get(websites).byId(Number(call.param('website')));
  speakFor(call, website?.member ?? null);
  return website!;
}
