import { getOwnMember } from '../profile/profileRights';
import { showPage } from '../server/pages';
import type { Routes } from '../server/router';
import { loginSessions } from './loginSessions';

/** The devices that a member is logged in on. */
export const loginSessionRoutes: Routes = {
  'GET /v2/profiles/:slug/login-sessions': (call) => {
    const member = getOwnMember(call);
    const isOwn = member.id === call.viewer?.id; // the device that asks may be our team's
    return showPage(call, 'loginSession', call.db.get(loginSessions).of(member), (session) => {
      const isCurrent = session.isCurrent && isOwn;
      return { ...session, isCurrent, ...(isCurrent && { dateLastActive: Date.now() }) };
    });
  },
  'POST /v2/profiles/:slug/invalidate-login-sessions': (call) => {
    const member = getOwnMember(call);
    call.db.get(loginSessions).end(member, null);
    if (member.id === call.viewer?.id) call.login.switchTo(null);
  },
  'POST /v2/profiles/:slug/invalidate-login-sessions/:id': (call) => {
    call.db.get(loginSessions).end(getOwnMember(call), Number(call.param('id')));
  },
};
