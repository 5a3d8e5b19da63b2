import { records } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { simplify } from '../simplify';
import { follows } from './follows';
import { type Member, members } from './members';
import { isListed } from './profileRights';
import { showPeople } from './profileRoutes';
import { getSearchedNames } from './searchedNames';
import { SPECIALTIES } from './specialties';

export const searchRoutes: Routes = {
  'GET /v2/specialties/approved': () => records('specialty', SPECIALTIES),

  'GET /v2/profile-search/by-name': (call) =>
    searchByName(call, [...call.db.get(members).all, ...call.db.get(members).press]),
  'GET /v2/agency-search/by-name': (call) => {
    const { all } = call.db.get(members);
    return searchByName(
      call,
      all.filter(({ profile }) => profile.organizationAccountType === 'agency'),
    );
  },
};

/** The best matches first: a name that begins with the text, then a later word, then the rest. */
function searchByName(call: Call, all: readonly Member[]) {
  const text = simplify(call.text('search') ?? '').replace(/^@/, '');
  const mayShow = isListed(call);
  const found = all.flatMap((member) => {
    const { fullName, usernames } = getSearchedNames(member.profile);
    const match =
      text &&
      (fullName.startsWith(text)
        ? 3
        : fullName.includes(` ${text}`)
          ? 2
          : usernames.some((name) => name.includes(text))
            ? 1
            : 0);
    if (!match || !mayShow(member)) return [];
    return { member, score: match + call.db.get(follows).of(member.id).size / 1000 };
  });
  const best = found.sort((a, b) => b.score - a.score).map(({ member }) => member);
  return showPeople(call, best, call.number('limit', 50));
}
