import { records, Refusal } from '../server/answers';
import type { Routes } from '../server/router';
import { digitals } from './digitals';
import { members } from './members';
import { getMember, mayManage } from './profileRights';
import { showDigitals } from './showProfile';

/** How models look without any styling. */
export const digitalRoutes: Routes = {
  'GET /v2/profiles/:slug/model-digitals': (call) =>
    records('profileModelDigital', showDigitals(call, getMember(call))),

  'POST /v2/attachments/:id/set-sensitive-content': (call) => {
    const attachmentId = Number(call.param('id'));
    const owner = call.db.get(members).byId(call.db.get(digitals).getOwner(attachmentId) ?? 0);
    call.requireMember();
    if (!owner) throw new Refusal('notFound', 'We couldn’t find this file.');
    if (!mayManage(call, owner)) throw new Refusal('unauthorized', 'Only this member can do that.');
    call.db.get(digitals).mark(owner.id, attachmentId, call.body.hasSensitiveContent === true);
  },
};
