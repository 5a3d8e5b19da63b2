import type { SearchEntry } from '@/features/discover/omnisearch/searchHistory';

import { members } from '../profile/members';
import { getOwnMember, isListed } from '../profile/profileRights';
import { showProfile } from '../profile/showProfile';
import { Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { showPage } from '../server/pages';
import type { Routes } from '../server/router';
import { searchHistory, type StoredSearch } from './searchHistory';

export const searchHistoryRoutes: Routes = {
  'GET /v2/profiles/:slug/recent-searches': (call) => {
    const { id } = getOwnMember(call);
    const shown = call.db
      .get(searchHistory)
      .of(id)
      .flatMap((search) => showSearch(call, search) ?? []);
    return showPage(call, 'searchEntry', shown, (entry) => entry, 20);
  },

  'POST /v2/record-search': (call) => {
    const { id } = call.member;
    const { searchType, searchedProfileId } = call.body;
    const query = call.bodyText('query') ?? undefined;
    const history = call.db.get(searchHistory);
    if (searchType === 'member' && typeof searchedProfileId === 'number') {
      history.add(id, { searchType, searchedProfileId });
    } else if (searchType === 'works' && query) {
      history.add(id, { searchType, query });
    } else if (searchType === 'members') {
      const location = call.bodyText('location') ?? undefined;
      const specialtyName = call.bodyText('specialtyName') ?? undefined;
      history.add(id, { searchType, query, location, specialtyName });
    } else throw new Refusal('badRequest', 'Unknown kind of search.');
  },
};

/** Who has left since is no longer offered. */
function showSearch(call: Call, search: StoredSearch): SearchEntry | null {
  if (search.searchType !== 'member') return search;
  const member = call.db.get(members).byId(search.searchedProfileId);
  if (!member || !isListed(call)(member)) return null;
  return { id: search.id, searchType: 'member', profile: showProfile(call, member) };
}
