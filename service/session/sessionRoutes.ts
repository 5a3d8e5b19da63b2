import { getOwnMember } from '../profile/profileRights';
import { plainJson, record } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { invites, showInvite } from './invites';
import { showSession } from './showSession';

export const sessionRoutes: Routes = {
  'GET /v2/app-session': (call) => {
    const { login, viewer } = call;
    if (viewer) return record('session', showSession(call, viewer));
    if (call.text('invite')) login.rememberInvite(call.text('invite'));
    const invite = showInvite(call, call.db.get(invites).byToken(login.inviteToken));
    return record('session', invite ? { invite } : {});
  },
  'POST /v2/clear-session-invite': ({ login }) => login.rememberInvite(null),
  'POST /v2/upgrade-legacy-session': takeNote,
  'POST /v2/add-login-session-user-agent': takeNote,
  'POST /v2/logout': (call) => {
    call.requireMember();
    call.login.switchTo(null);
  },
  'GET /v2/profiles/:slug/last-login-method': (call) => {
    const { account } = getOwnMember(call);
    return record('loginMethod', { loginMethod: account.googleAuthorized ? 'google' : 'email' });
  },
  'GET /app-api/client-info': () => plainJson({ ip: '127.0.0.1' }),
  'POST /v2/content-view': () => {},
};

/** For what members' apps report and nobody asks for again. */
function takeNote(call: Call) {
  call.requireMember();
}
