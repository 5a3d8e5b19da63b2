import type { ProfileSupportRequestStatus } from '@/core/vocabulary/enums';

import type { Db } from '../db';
import { members } from '../profile/members';
import { random } from '../random';
import type { StoredSupportRequest } from './supportRequests';

const DAY = 86_400_000;
const COUNT = 64;
const STAFF = 'ilvatarrantine';
const STATUSES: readonly ProfileSupportRequestStatus[] = [
  'review_required',
  'review_required',
  'review_required',
  'processing_completed',
  'processing_completed',
  'processing_failed',
  'declined',
  'canceled',
  'detected',
];

/** A season's requests, for small magazines that most members never heard of. */
export function createSupportRequests(db: Db): StoredSupportRequest[] {
  const r = random('support requests');
  const people = db.get(members).all.filter(({ profile }) => profile.securityLevel === 30);
  const staff = db.get(members).bySlug(STAFF)!;
  return r.some(db.get(members).press, COUNT).map(({ id: profileId }, index): StoredSupportRequest => {
    const dateCreated = db.startedAt - Math.round((index + r.next()) * 1.4 * DAY);
    const requestStatus = r.pick(STATUSES);
    const isByStaff = r.chance(0.25);
    const isOpen = requestStatus === 'review_required' || requestStatus === 'detected';
    return {
      id: 700 - index,
      profileId,
      requesterId: isByStaff ? staff.id : r.pick(people).id,
      requestType: r.chance(0.35) ? 'merge' : 'delete',
      requestSource: isByStaff ? 'addedByAdmin' : r.pick(['deleteWizard', 'orgSignup', 'supportEmail']),
      requestStatus,
      reviewedBySupport: !isOpen,
      dateCreated,
      dateUpdated: isOpen ? null : dateCreated + Math.round(r.between(0.1, 1.2) * DAY),
      updatedById: isOpen ? null : staff.id,
      dateDeleted: !isOpen && r.chance(0.2) ? db.startedAt - DAY : null,
      notes: [],
    };
  });
}
