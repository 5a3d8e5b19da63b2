import type { Db } from '../db';
import { CITIES } from '../places/cities';
import { createOrganisation, createSlug } from '../profile/createMembers';
import type { Member } from '../profile/members';
import { random } from '../random';
import { inventNames } from './pressNames';

const COUNT = 930;
const FIRST_ID = 5001;

/** Some hundred magazines that most members have never heard of. */
export function createPress(db: Db): Member[] {
  const r = random('press');
  return inventNames(COUNT, r).map((name, index) => {
    const level = r.next();
    const isUnclaimed = r.chance(0.12);
    const seed = {
      slug: createSlug(name),
      name,
      trade: 'Publication',
      type: 'publisher',
      city: r.pick(CITIES).locality,
      level: isUnclaimed || level > 0.12 ? 'basic' : level > 0.015 ? 'pro' : 'elite',
      securityLevel: isUnclaimed ? 0 : 30,
      notable: !isUnclaimed && r.chance(0.06),
      daysHere: r.chance(0.05) ? r.whole(3, 55) : undefined,
    } as const;
    const magazine = createOrganisation(db, seed, FIRST_ID + index);
    if (r.chance(0.04)) magazine.admin = { ...magazine.admin, adminTags: ['design'] };
    if (r.chance(0.02)) magazine.profile = { ...magazine.profile, acceptsSubmissions: false };
    return magazine;
  });
}
