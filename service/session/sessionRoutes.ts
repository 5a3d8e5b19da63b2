import { getOwnMember } from '../profile/profileRights';
import { plainJson, record } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { invites, showInvite } from './invites';
import { loginSessions, readDevice } from './loginSessions';
import { showSession } from './showSession';

export const sessionRoutes: Routes = {
  'GET /v2/app-session': (call) => {
    const { login, viewer } = call;
    if (viewer) {
      login.enlist();
      return record('session', showSession(call, viewer));
    }
    if (call.text('invite')) login.rememberInvite(call.text('invite'));
    const invite = showInvite(call, call.db.get(invites).byToken(login.inviteToken));
    return record('session', invite ? { invite } : {});
  },
  'POST /v2/clear-session-invite': ({ login }) => login.rememberInvite(null),
  'POST /v2/upgrade-legacy-session': noteDevice,
  'POST /v2/add-login-session-user-agent': noteDevice,
  'POST /v2/logout': (call) => {
    call.requireMember();
    call.login.switchTo(null);
  },
  'GET /v2/profiles/:slug/last-login-method': (call) => {
    const [latest] = call.db.get(loginSessions).of(getOwnMember(call));
    return record('loginMethod', latest && { loginMethod: latest.userAgent.loginMethod });
  },
  'GET /app-api/client-info': () => plainJson({ ip: '127.0.0.1' }),
  'POST /v2/content-view': () => {},
};

/** The member finds it in the list of their logins. */
function noteDevice(call: Call) {
  call.requireMember();
  const { session } = call.login;
  if (session) session.userAgent = { ...session.userAgent, ...readDevice(call.request) };
}
