import { collaborators } from '../profile/collaborators';
import { getConnections } from '../profile/connections';
import { follows } from '../profile/follows';
import { type Member, members, toMember } from '../profile/members';
import { showWithWorks } from '../profile/networkRoutes';
import { getMember, isListed } from '../profile/profileRights';
import type { Call } from '../server/call';
import { showPage } from '../server/pages';
import type { Routes } from '../server/router';
import { works } from '../work/works';
import { showsTrade } from './showsTrade';

const APPROVED = 30;
/** Two, for a strip that shows no picture twice. */
const WORKS = 2;

/** Rows of members, each with a few works. */
export const memberSectionRoutes: Routes = {
  'GET /v2/profile-search/new-members-with-work': (call) => {
    const isNew = ({ id, profile }: Member) =>
      profile.profileType === 'creative' &&
      profile.securityLevel === APPROVED &&
      call.db.get(works).creditedTo(id).length > 2;
    const found = call.db.get(members).all.filter(isNew).filter(isListed(call));
    const newest = found.sort((a, b) => b.admin.dateCreated - a.admin.dateCreated);
    return showCards(call, 'profileWithWork', newest);
  },

  'GET /v2/profiles/:slug/connected-profiles-with-work': (call) =>
    showCards(call, 'connectedProfile', getConnections(call.db, getMember(call).id)),
  'GET /v2/profiles/:slug/followers-with-work': (call) =>
    showCards(
      call,
      'profileWithWork',
      [...call.db.get(follows).of(getMember(call).id)].reverse().flatMap(toMember(call)),
    ),
  'GET /v2/profiles/:slug/collaborator-profiles-with-work': (call) => {
    const made = [...call.db.get(collaborators).of(getMember(call).id)];
    const closest = made.sort((a, b) => b[1].count - a[1].count).map(([id]) => id);
    return showCards(call, 'profileWithWork', closest.flatMap(toMember(call)));
  },
};

const showCards = (call: Call, recordType: string, found: readonly Member[]) =>
  showPage(call, recordType, found, (member) =>
    showWithWorks(call, member, WORKS, (work) => showsTrade(member.profile.defaultSpecialtyName, work)),
  );
