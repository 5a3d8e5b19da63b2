import { getDeleteEmailText } from '@/admin/requests/getDeleteEmailText';

import { changeProfile } from '../profile/changeMember';
import { type Member, members } from '../profile/members';
import { reps } from '../profile/reps';
import { watchProfile } from '../profile/watchProfile';
import { record, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Handler, Routes } from '../server/router';
import { mails } from '../session/mails';
import { isStaff } from '../session/speaker';
import { getDeleteInfo, getDeleteInventory } from './deleteInfo';
import { showSupportRequest } from './showSupportRequest';
import { supportRequests } from './supportRequests';

/** How a profile goes, and how a magazine closes instead. */
export const deleteRequestRoutes: Routes = {
  'POST /v2/profiles/:slug/request-delete': requestDelete,
  'POST /v2/organizations/:slug/request-delete': requestDelete,
  'GET /v2/profiles/:slug/delete-request': (call) => {
    const request = call.db.get(supportRequests).getDeletion(getOwnedMember(call).id);
    return record('profileSupportRequest', request && showSupportRequest(call, request));
  },
  'GET /v2/profiles/:slug/delete-request-info': (call) =>
    record('deleteProfileInfo', getDeleteInfo(call, getOwnedMember(call))),
  'GET /v2/profiles/:slug/delete-inventory': (call) =>
    record('profileDeleteInventory', getDeleteInventory(call, getOwnedMember(call))),
  'GET /v2/profiles/:slug/clear-out-inventory': (call) => {
    const { deletedWorksCount, deletedCommentsCount } = getDeleteInventory(call, getOwnedMember(call));
    return record('profileClearOutInventory', {
      removedWorksCount: deletedWorksCount,
      removedCommentsCount: deletedCommentsCount,
      removedMessagesCount: 0,
    });
  },

  'POST /v2/organizations/:slug/close-publisher': changePublisher('closed'),
  'POST /v2/organizations/:slug/reopen-publisher': changePublisher('open'),
};

function requestDelete(call: Call) {
  const member = getOwnedMember(call);
  const requester = call.member; // who deletes themselves is nobody afterwards
  const known = call.db.get(supportRequests);
  // An answer may be lost on its way; who asks again gets the request that stands.
  const standing = known.getDeletion(member.id);
  if (standing) return record('profileSupportRequest', showSupportRequest(call, standing));

  const shown = showSupportRequest(
    call,
    known.add({
      profileId: member.id,
      requesterId: requester.id,
      requestType: 'delete',
      requestSource: call.bodyText('requestSource') ?? 'deleteWizard',
      requestStatus: getDeleteInfo(call, member).expectedRequestStatus,
    }),
  );
  if (call.body.sendDeleteEmail === true) sayGoodbye(call, member, requester);
  return record('profileSupportRequest', shown);
}

function sayGoodbye(call: Call, { account, profile }: Member, requester: Member) {
  const isByStaff = isStaff(requester);
  const to = (isByStaff && call.bodyText('contactEmail')) || account.email || requester.account.email;
  if (!to) return;
  call.db.get(mails).unshift({
    to,
    subject: 'Your profile has been removed',
    body: (isByStaff && call.bodyText('emailBody')) || getDeleteEmailText(profile.fullName),
    link: `${call.request.origin}/contact`,
    dateSent: Date.now(),
  });
}

function changePublisher(publisherAccountStatus: 'open' | 'closed'): Handler {
  return (call) => {
    const member = getOwnedMember(call);
    if (member.profile.organizationAccountType !== 'publisher')
      throw new Refusal('userError', 'Only magazines can do that.');
    changeProfile(member, {
      publisherAccountStatus,
      acceptsSubmissions: publisherAccountStatus === 'open',
    });
  };
}

/**
 * To speak for an organisation is not enough: a profile goes with its owner, or with staff. They may ask again when it is
 * gone: the answer to the first request may have got lost.
 */
function getOwnedMember(call: Call): Member {
  const { id } = call.requireMember();
  const member = call.db.get(members).bySlug(call.param('slug'));
  if (!member) throw new Refusal('notFound', 'Profile not found');
  const team = call.db.get(reps).of(member.id);
  const isOwner = id === member.id || team.some((rep) => rep.isOwner && rep.memberId === id);
  if (!isOwner && !isStaff(call.member)) throw new Refusal('unauthorized', 'Only the owner can do that.');
  watchProfile(call, member);
  return member;
}
