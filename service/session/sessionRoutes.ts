import { members } from '../profile/members';
import { getOwnMember } from '../profile/profileRights';
import { PlainAnswer, plainJson, record, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { showInvite } from './invites';
import { showSession } from './showSession';

export const sessionRoutes: Routes = {
  'GET /v2/app-session': (call) => {
    const { login, viewer } = call;
    if (viewer) return record('session', showSession(call, viewer));
    if (call.text('invite')) login.rememberInvite(call.text('invite'));
    const invite = showInvite(call, login.inviteToken);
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

  'GET /stand-in/log-in': switchMember,
  'POST /stand-in/log-in': switchMember,
};

/** For what members' apps report and nobody asks for again. */
function takeNote(call: Call) {
  call.requireMember();
}

/** Opened in a browser, this makes it another member's, or a visitor's, and leads back to the app. */
function switchMember(call: Call) {
  const slug = call.text('member') ?? 'none';
  const member = slug === 'none' ? null : call.db.get(members).bySlug(slug);
  if (slug !== 'none' && !member) throw new Refusal('notFound', `Nobody is called "${slug}".`);
  call.login.switchTo(member);

  const back = call.text('back');
  const isPage = !!back && /^https?:\/\//.test(back);
  return isPage ? new PlainAnswer('', 'text/plain', { Location: back }, 302) : undefined;
}
