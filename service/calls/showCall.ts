import { ApprovedLevel, UnclaimedLevel } from '@/core/vocabulary/enums';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

import type { Db } from '../db';
import { isHeroSensitive } from '../profile/heroes';
import { hasLeft, type Member, members } from '../profile/members';
import { showPublisher } from '../profile/showProfile';
import type { Call } from '../server/call';
import { calls, type StoredCall } from './calls';

/** Calls that members saved, as "member/call". */
export const savedCalls = (_db: Db) => new Set<string>();

/** Our team has let it in, unless it is only known here, and neither banned nor locked it; nor has its owner closed it. */
function isInBusiness(magazine: Member | null): boolean {
  if (!magazine || hasLeft(magazine)) return false;
  const { securityLevel, publisherAccountStatus = 'open' } = magazine.profile;
  const isLetIn = securityLevel === UnclaimedLevel || securityLevel >= ApprovedLevel;
  return isLetIn && publisherAccountStatus === 'open';
}

/** Some are only listed here. */
export const takesSubmissions = (magazine: Member | null) =>
  isInBusiness(magazine) && !!magazine?.profile.acceptsSubmissions;

const isCurrent = ({ closeDate, publishedDate }: StoredCall) =>
  publishedDate !== null && (closeDate === null || closeDate > Date.now());

/** Whether it takes submissions now. */
export const isOpen = (db: Db, stored: StoredCall) =>
  isCurrent(stored) &&
  stored.openDate <= Date.now() &&
  takesSubmissions(db.get(members).byId(stored.ownerId));

/** Whether lists show it, also before it opens; others are for who has the link. */
export const isListed = (db: Db) => (stored: StoredCall) =>
  isCurrent(stored) && stored.visibility === 'public' && isInBusiness(db.get(members).byId(stored.ownerId));

/** Lists leave out what only the call's own page shows. */
export function showCall(call: Call, stored: StoredCall): SubmissionCategory {
  const {
    ownerId,
    guidelines: _g,
    copyrightOwnerOnly: _c,
    lockOnAccept: _l,
    wardrobeCreditsRequired: _w,
    ...listed
  } = stored;
  const { pricingOptions: _p, ...shown } = listed;
  const owner = call.db.get(members).byId(ownerId);
  if (!owner) throw new Error(`Call ${stored.id} has no owner`);
  return {
    ...shown,
    heroHasSensitiveContent: isHeroSensitive(call.db, stored.heroUuid) ?? stored.heroHasSensitiveContent,
    owner: showPublisher(call, owner),
    saved: !!call.viewer && call.db.get(savedCalls).has(`${call.viewer.id}/${stored.id}`),
    publicCategoryCount: call.db.get(calls).of(ownerId).filter(isListed(call.db)).length,
  };
}
