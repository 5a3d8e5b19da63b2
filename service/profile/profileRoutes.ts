import { record } from '../server/answers';
import type { Call } from '../server/call';
import { showPage } from '../server/pages';
import type { Routes } from '../server/router';
import { showSession } from '../session/showSession';
import { type Collaboration, collaborators } from './collaborators';
import { getConnections } from './connections';
import { follows } from './follows';
import { isGone, type Member, members, toMember } from './members';
import { getMember, getOwnMember } from './profileRights';
import { showFullProfile, showProfile } from './showProfile';

/** Reading profiles and the people around them. */
export const profileRoutes: Routes = {
  'GET /v2/profiles/:slug': (call) => record('profile', showFullProfile(call, getMember(call))),
  'GET /v2/profiles/:slug/account': (call) => record('session', showSession(call, getOwnMember(call))),

  'GET /v2/profiles/:slug/followers': (call) => {
    const { id } = getMember(call);
    return showPeople(call, [...call.db.get(follows).of(id)].reverse().flatMap(toMember(call)));
  },
  'GET /v2/profiles/:slug/connected-profiles': (call) => {
    const { id } = getMember(call);
    const connected = getConnections(call.db, id);
    return showPage(call, 'connectedProfile', connected, (member) => ({
      profile: showProfile(call, member),
    }));
  },

  'GET /v2/profiles/:slug/recent-collaborators': (call) => showCollaborators(call, ({ date }) => date),
  'GET /v2/profiles/:slug/best-collaborators': (call) => showCollaborators(call, ({ count }) => count),
};

export const showPeople = (call: Call, people: readonly Member[], limit?: number) =>
  showPage(call, 'profile', people, (member) => showProfile(call, member), limit);

function showCollaborators(call: Call, rank: (one: Collaboration) => number) {
  const { id } = getMember(call);
  const found = [...call.db.get(collaborators).of(id)].sort((a, b) => rank(b[1]) - rank(a[1]));
  const people = found.flatMap(([other, { count, date }]) => {
    const member = call.db.get(members).byId(other);
    return member && !isGone(member) ? [{ member, count, date }] : [];
  });
  const list = showPage(call, 'collaborator', people, ({ member, count, date }) => ({
    id: member.id,
    profile: showProfile(call, member),
    count,
    collabDate: date,
  }));
  return [record('boolean', true), list];
}
