import { AdminLevel, type ProfileSupportRequestStatus } from '@/core/vocabulary/enums';

import { members } from '../profile/members';
import { getMember, requireStaff } from '../profile/profileRights';
import { watchProfile } from '../profile/watchProfile';
import { record, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { showPage } from '../server/pages';
import type { Handler, Routes } from '../server/router';
import { simplify } from '../simplify';
import { showSupportRequest, showToStaff } from './showSupportRequest';
import { type StoredSupportRequest, supportRequests } from './supportRequests';

/** The queue of what staff do with whole profiles. */
export const supportRequestRoutes: Routes = {
  'GET /v2/admin/support-requests': (call) =>
    showPage(call, 'adminProfileSupportRequest', findRequests(call), (one) => showToStaff(call, one)),
  'GET /v2/admin/support-requests/count': (call) =>
    record('searchCount', { count: findRequests(call).length }),

  'POST /v2/profiles/:slug/support-requests/add': (call) => {
    requireStaff(call);
    const requestType = call.sentChoice('requestType', ['delete', 'merge']);
    const requestSource = call.bodyText('requestSource');
    if (!requestType || !requestSource)
      throw new Refusal('userError', 'Please say what is wanted, and by whom.');
    const added = call.db.get(supportRequests).add({
      profileId: getMember(call).id,
      requesterId: call.member.id,
      requestType,
      requestSource,
      requestStatus: 'review_required',
    });
    return record('profileSupportRequest', showSupportRequest(call, added));
  },
  'POST /v2/admin/support-requests/:id/archive': staff((_, request) => {
    request.dateDeleted = Date.now();
  }),
  'POST /v2/admin/support-requests/:id/unarchive': staff((_, request) => {
    request.dateDeleted = null;
  }),
  'POST /v2/admin/support-requests/:id/cancel': staff(cancel),
  'POST /v2/admin/support-requests/:id/cancel-delete-request': staff(cancel),
  'POST /v2/admin/support-requests/:id/un-cancel': staff(takeUpAgain),
  'POST /v2/admin/support-requests/:id/un-cancel-delete-request': staff(takeUpAgain),
  'POST /v2/admin/support-requests/:id/note': staff((call, request) => {
    const note = call.bodyText('note');
    if (!note) throw new Refusal('userError', 'The note is empty.');
    request.notes.push({ id: (request.notes.at(-1)?.id ?? 0) + 1, note, authorId: call.member.id });
    return record('adminProfileSupportRequestDetail', {
      ...showToStaff(call, request),
      notes: request.notes,
    });
  }),
  'DELETE /v2/admin/support-requests/:id/note/:noteId': staff((call, { notes }) => {
    const index = notes.findIndex(({ id }) => id === Number(call.param('noteId')));
    if (index >= 0) notes.splice(index, 1);
  }),

  'GET /v2/admin/profiles/:slug/delete-request': (call) => {
    requireStaff(call);
    const request = call.db.get(supportRequests).getDeletion(getMember(call).id);
    return record('adminProfileSupportRequest', request && showToStaff(call, request));
  },
  'POST /v2/admin/profile/delete': (call) => finish(call, Number(call.body.profileId)),
  'POST /v2/admin/profiles/:slug/clear-and-lock': (call) => {
    const member = getMember(call);
    watchProfile(call, member);
    finish(call, member.id);
    member.admin = { ...member.admin, locked: true, lockedReason: 'Cleared and locked' };
  },
};

type Act = (call: Call, request: StoredSupportRequest) => ReturnType<Handler>;

function staff(act: Act): Handler {
  return (call) => {
    requireStaff(call);
    const request = call.db.get(supportRequests).byId(Number(call.param('id')));
    if (!request) throw new Refusal('notFound', 'This request is no longer here.');
    return act(call, request);
  };
}

function cancel(call: Call, request: StoredSupportRequest) {
  if (request.requestStatus === 'processing_completed')
    throw new Refusal('userError', 'It is too late: this is done already.');
  call.db.get(supportRequests).move(request, 'canceled', call.member);
}

function takeUpAgain(call: Call, request: StoredSupportRequest) {
  if (request.requestStatus !== 'canceled') throw new Refusal('userError', 'This request stands.');
  call.db.get(supportRequests).move(request, 'queued_for_processing', call.member);
}

/** Does at once what the queue would do later. */
function finish(call: Call, profileId: number) {
  requireStaff(call, AdminLevel);
  const known = call.db.get(supportRequests);
  if (!call.db.get(members).byId(profileId)) throw new Refusal('notFound', 'Profile not found');
  const requestStatus: ProfileSupportRequestStatus = 'processing_completed';
  const standing = known.getDeletion(profileId);
  if (standing) known.move(standing, requestStatus, call.member);
  else {
    const request = { requestType: 'delete', requestSource: 'addedByAdmin', requestStatus } as const;
    known.add({ ...request, profileId, requesterId: call.member.id });
  }
}

function findRequests(call: Call): StoredSupportRequest[] {
  requireStaff(call);
  const asks = (name: 'requestSource' | 'requestStatus' | 'requestType') => (one: StoredSupportRequest) =>
    !call.text(name) || one[name] === call.text(name);
  return call.db
    .get(supportRequests)
    .all.filter(asks('requestSource'))
    .filter(asks('requestStatus'))
    .filter(asks('requestType'))
    .filter(({ dateDeleted }) => dateDeleted === null || call.flag('includeDeleted'))
    .filter(({ profileId }) => isCalled(call, profileId, call.text('profileQuery')))
    .filter(({ requesterId }) => isCalled(call, requesterId, call.text('requesterQuery')));
}

function isCalled(call: Call, id: number, words: string | null): boolean {
  const member = call.db.get(members).byId(id);
  const names = simplify(`${member?.profile.fullName} ${member?.account.email ?? ''}`);
  return !words || names.includes(simplify(words));
}
