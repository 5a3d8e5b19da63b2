import { getOwnMember } from '../profile/profileRights';
import { Refusal } from '../server/answers';
import { showPage } from '../server/pages';
import type { Routes } from '../server/router';
import { logins } from './logins';
import { endLoginSession, loginSessions } from './loginSessions';

/** The devices that a member is logged in on. */
export const loginSessionRoutes: Routes = {
  'GET /v2/profiles/:slug/login-sessions': (call) => {
    const sessions = call.db.get(loginSessions).of(getOwnMember(call));
    return showPage(call, 'loginSession', sessions, ({ memberId: _member, ...session }) => ({
      ...session,
      isCurrent: session.id === call.login.session?.id, // the device that asks may be our team's
    }));
  },
  'POST /v2/profiles/:slug/invalidate-login-sessions': (call) =>
    call.db.get(logins).endAll(getOwnMember(call)),
  'POST /v2/profiles/:slug/invalidate-login-sessions/:id': (call) => {
    const sessions = call.db.get(loginSessions).of(getOwnMember(call));
    const session = sessions.find(({ id }) => id === Number(call.param('id')));
    if (!session) throw new Refusal('notFound', 'We couldn’t find this login.');
    endLoginSession(session);
  },
};
