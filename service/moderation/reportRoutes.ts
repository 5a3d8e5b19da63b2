import { keepReport } from '../administration/reports';
import { withdraw } from '../notifications/notify';
import { blockedWorks, blocks } from '../profile/blocks';
import { follows } from '../profile/follows';
import { members } from '../profile/members';
import { getMember, getOwnMember } from '../profile/profileRights';
import { showProfile } from '../profile/showProfile';
import { Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { showPage } from '../server/pages';
import type { Routes } from '../server/router';
import { getWork } from '../work/workRights';
import { works } from '../work/works';

/** What members send to the people who look after the service, and what they keep from themselves. */
export const reportRoutes: Routes = {
  'POST /v2/works/:slug/report': (call) => {
    getWork(call);
    takeReport(call);
  },
  'POST /v2/profiles/:slug/report': (call) => {
    const { id } = getMember(call);
    takeReport(call);
    keepReport(call, id);
  },
  'POST /email/send-support-email': (call) => {
    if (!call.bodyText('fromEmail') || !call.bodyText('body')) {
      throw new Refusal('userError', 'Please enter your email address and a message.');
    }
  },

  'GET /v2/profiles/:slug/blocked-profiles': (call) =>
    showPage(call, 'blockedProfile', call.db.get(blocks).by(getOwnMember(call).id), (id) => {
      const member = call.db.get(members).byId(id);
      return member && { id, blockedProfile: showProfile(call, member) };
    }),
  'GET /v2/profiles/:slug/blocked-works': (call) =>
    showPage(call, 'blockedWork', call.db.get(blockedWorks).by(getOwnMember(call).id), (id) => {
      const work = call.db.get(works).byId(id);
      return work && { id, blockedWork: { id, slug: work.slug } };
    }),
  'POST /v2/profiles/:slug/blocked-works/:work': (call) => {
    call.db.get(blockedWorks).add(getOwnMember(call).id, getWork(call, 'work').id);
  },
  'DELETE /v2/profiles/:slug/blocked-works/:work': (call) => {
    const work = call.db.get(works).bySlug(call.param('work')); // it may be deleted by now
    if (work) call.db.get(blockedWorks).remove(getOwnMember(call).id, work.id);
  },
  'POST /v2/profiles/:slug/blocked-profiles/:other': (call) => {
    const blocker = getOwnMember(call);
    const other = getMember(call, 'other');
    if (blocker.id === other.id) throw new Refusal('userError', 'You can’t block yourself.');
    call.db.get(blocks).add(blocker.id, other.id);
    call.db.get(follows).part(blocker.id, other.id);
    withdraw(call.db, other, { notificationType: 'follower', fromId: blocker.id });
    withdraw(call.db, blocker, { notificationType: 'follower', fromId: other.id });
  },
  'DELETE /v2/profiles/:slug/blocked-profiles/:other': (call) => {
    const other = call.db.get(members).bySlug(call.param('other')); // who may have left
    if (other) call.db.get(blocks).remove(getOwnMember(call).id, other.id);
  },
};

function takeReport(call: Call) {
  if (!call.bodyText('reportType')) throw new Refusal('userError', 'Please choose a reason.');
  if (!call.viewer && !call.bodyText('email'))
    throw new Refusal('userError', 'Please enter your email address.');
}
