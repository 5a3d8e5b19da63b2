import { createWorkFilter } from '../feed/visible';
import { getPrint } from '../pictures/prints';
import { follows } from '../profile/follows';
import { type Member, members } from '../profile/members';
import { showWithWorks } from '../profile/networkRoutes';
import { getOwnMember } from '../profile/profileRights';
import { showPublisher } from '../profile/showProfile';
import { records } from '../server/answers';
import type { Call } from '../server/call';
import type { Handler, Routes } from '../server/router';
import { showWork } from '../work/showWork';
import { type StoredWork, works } from '../work/works';
import { shuffle } from './findCalls';

const DAY = 86_400_000;

const byCrowd = (a: Member, b: Member) => b.crowd - a.crowd;
const isHere = ({ profile }: Member) => profile.securityLevel > 0;

const showNotable = showPublishers((all) => all.filter(({ profile }) => profile.notable));
const showInfluential = showPublishers((all) => all.filter(isHere).sort(byCrowd));
const showTagged = showPublishers((all, call) =>
  all.filter(({ admin }) => admin.adminTags.includes(call.text('adminTag') ?? '')),
);

/** Magazines with what they published, chosen in many ways. */
export const publisherRoutes: Routes = {
  'GET /v2/submission-categories/notable-publishers': showNotable,
  'GET /v2/submission-categories/influential-publishers': showInfluential,
  'GET /v2/submission-categories/orgs-by-admin-tag': showTagged,
  'GET /app-api/caching/notable-publishers': showNotable,
  'GET /app-api/caching/influential-publishers': showInfluential,
  'GET /app-api/caching/orgs-by-admin-tag': showTagged,

  'GET /v2/submission-categories/new-publishers': showPublishers((all, call) => {
    const since = call.db.startedAt - call.number('daysAgo', 60) * DAY;
    return all.filter((one) => isHere(one) && (one.profile.joinDate ?? 0) > since);
  }),
  'GET /v2/submission-categories/unclaimed-publishers': showPublishers((all) =>
    all.filter((one) => !isHere(one)),
  ),
  'GET /v2/discover/trending-publishers': showPublishers((all, { db }) => {
    const latest = ({ id }: Member) => db.get(works).creditedTo(id)[0]?.dateCreated ?? 0;
    return all.filter(isHere).sort((a, b) => latest(b) - latest(a));
  }),
  'GET /v2/covers/random-top-loved': showCovers,

  'GET /v2/submission-categories/followed-publishers/:slug': (call) => {
    const followed = call.db.get(follows).by(getOwnMember(call).id);
    const own = call.db.get(members).publishers.filter(({ id }) => followed.has(id));
    return records(
      'profile',
      own.slice(0, call.number('limit', 20)).map((one) => showPublisher(call, one)),
    );
  },
};

/** Its magazine's logo stands on it: no lettering, and nothing so small that only the backdrop is left. */
const suitsLogo = ({ print }: StoredWork) => print !== null && getPrint(print).shot.framing !== 'far';

/** Who has none of the works that were asked for is left out. */
function showPublishers(choose: (all: Member[], call: Call) => readonly Member[]): Handler {
  return (call) => {
    const needsWorks = call.number('workLimit', 0) > 0;
    const [offset, limit] = [call.number('offset', 0), call.number('limit', 20)];
    const shown = [];
    const others = call.db.get(members).publishers.filter(({ profile }) => profile.slug !== 'pelgra');
    for (const one of choose(others, call)) {
      if (shown.length >= offset + limit) break;
      const { works: own } = showWithWorks(call, one, undefined, suitsLogo);
      if (own.length > 0 || !needsWorks) shown.push({ profile: showPublisher(call, one), works: own });
    }
    return records('profileWithWork', shown.slice(offset));
  };
}

/** Magazines in another order every time, each with its best-loved covers. */
function showCovers(call: Call) {
  const isShown = createWorkFilter(call.db, call.viewer, {
    excludeSensitiveContent: call.flag('excludeSensitiveContent'),
  });
  const covers = call.db.get(works).all.filter((work) => work.coverOf.size > 0 && isShown(work));
  const best = covers.sort((a, b) => b.lovedBy.size - a.lovedBy.size);
  const shown = shuffle(call.db.get(members).publishers).flatMap((one) => {
    const own = best.filter(({ coverOf }) => coverOf.has(one.id)).slice(0, call.number('numWorks', 1));
    return own.length > 0
      ? [{ profile: showPublisher(call, one), works: own.map((work) => showWork(call, work)) }]
      : [];
  });
  return records('profileWithWork', shown.slice(0, call.number('limit', 50)));
}
