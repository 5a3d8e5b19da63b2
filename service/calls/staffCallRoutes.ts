import type { CallForWorkSponsoredListing } from '@/admin/calls/sponsored/sponsoredListingApi';

import type { Db } from '../db';
import { members } from '../profile/members';
import { requireStaff } from '../profile/profileRights';
import { record, records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Handler, Routes } from '../server/router';
import { showManagedCall } from './callAdminRoutes';
import { getManagedCall } from './callRights';
import { calls } from './calls';
import { readCall } from './readCall';

interface StoredListing extends Omit<CallForWorkSponsoredListing, 'active'> {
  readonly callId: number;
}

const HOUR = 3_600_000;
const WEEK = 7 * 24 * HOUR;
/** When listings start and end, unless staff start one at once. */
const USUAL_TIME = 9 * HOUR;
const RECORD_TYPE = 'callForWorkSponsoredListing';

/** What staff do about calls for work. */
export const staffCallRoutes: Routes = {
  'POST /v2/submission-categories/:id/quick-edit': staff((call) => {
    const { id } = getManagedCall(call, call.param('id'));
    const { ownerBoost, themeType } = call.body;
    const changed = call.db.get(calls).change(id, {
      ...readCall(call),
      ...(typeof ownerBoost === 'number' && { ownerBoost }),
      ...(themeType === '' && { themeType }),
    });
    return record('submissionCategory', showManagedCall(call, changed));
  }),

  'GET /v2/admin/calls-for-work/:id/sponsored': staff((call) => {
    const { id } = getManagedCall(call, call.param('id'));
    const found = call.db
      .get(listings)
      .filter(
        ({ callId, endDate }) => callId === id && (endDate > Date.now() || call.flag('includeExpired')),
      );
    return records(RECORD_TYPE, found.map(showListing));
  }),
  'POST /v2/admin/calls-for-work/sponsored/add': staff((call) => {
    const { id: callId } = getManagedCall(call, String(call.body.callForWorkId as number));
    const all = call.db.get(listings);
    const { fullName } = call.member.profile;
    return save(call, {
      id: Math.max(0, ...all.map(({ id }) => id)) + 1,
      callId,
      ...readDates(call),
      enabled: true,
      note: call.bodyText('note'),
      createdBy: { fullName },
      dateCreated: Date.now(),
      updatedBy: null,
      dateUpdated: null,
    });
  }),
  'POST /v2/admin/calls-for-work/sponsored/:id/edit': staff((call) =>
    save(call, { ...getListing(call), ...readDates(call), note: call.bodyText('note'), ...getEditor(call) }),
  ),
  'POST /v2/admin/calls-for-work/sponsored/:id/set-enabled/:enabled': staff((call) =>
    save(call, { ...getListing(call), enabled: call.param('enabled') === 'true', ...getEditor(call) }),
  ),
  'DELETE /v2/admin/calls-for-work/sponsored/:id': staff((call) => {
    const listing = getListing(call);
    if (isActive(listing)) throw new Refusal('userError', 'This listing is in force.');
    const all = call.db.get(listings);
    all.splice(all.indexOf(listing), 1);
  }),
};

/** The calls that are sponsored from the start have a listing that says so. */
function listings(db: Db): StoredListing[] {
  const fullName = db.get(members).bySlug('pelgra')?.profile.fullName ?? 'Pelgra';
  return db
    .get(calls)
    .all.filter(({ sponsored }) => sponsored)
    .map(({ id }, index) => ({
      id: index + 1,
      callId: id,
      startDate: db.startedAt - WEEK,
      endDate: db.startedAt + WEEK,
      enabled: true,
      note: null,
      createdBy: { fullName },
      dateCreated: db.startedAt - 2 * WEEK,
      updatedBy: null,
      dateUpdated: null,
    }));
}

function staff(handler: Handler): Handler {
  return (call) => {
    requireStaff(call);
    return handler(call);
  };
}

function getListing(call: Call): StoredListing {
  const listing = call.db.get(listings).find(({ id }) => id === Number(call.param('id')));
  if (!listing) throw new Refusal('notFound', 'This listing is gone.');
  return listing;
}

/** Puts a listing in its place, and the call among the sponsored ones or out of them. */
function save(call: Call, listing: StoredListing) {
  const all = call.db.get(listings);
  const place = all.findIndex(({ id }) => id === listing.id);
  all.splice(place < 0 ? all.length : place, 1, listing);
  const sponsored = all.some((one) => one.callId === listing.callId && isActive(one));
  call.db.get(calls).change(listing.callId, { sponsored });
  return record(RECORD_TYPE, showListing(listing));
}

function readDates({ body }: Call) {
  const { startDate, endDate, useDefaultStartTime, useDefaultEndTime } = body;
  if (typeof startDate !== 'number' || typeof endDate !== 'number')
    throw new Refusal('badRequest', 'When does it run?');
  return {
    startDate: startDate + (useDefaultStartTime === true ? USUAL_TIME : 0),
    endDate: endDate + (useDefaultEndTime === true ? USUAL_TIME : 0),
  };
}

const getEditor = ({ member }: Call) => ({
  updatedBy: { fullName: member.profile.fullName },
  dateUpdated: Date.now(),
});

const isActive = ({ enabled, startDate, endDate }: StoredListing) =>
  enabled && startDate <= Date.now() && endDate > Date.now();

const showListing = ({ callId: _call, ...listing }: StoredListing): CallForWorkSponsoredListing => ({
  ...listing,
  active: isActive({ callId: _call, ...listing }),
});
