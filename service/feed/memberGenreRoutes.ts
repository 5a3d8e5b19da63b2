import { getMember, getOwnMember } from '../profile/profileRights';
import { records } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { getPortfolio } from '../work/portfolioRoutes';
import { type StoredWork, works } from '../work/works';
import { showGenre, showGenreCounts } from './countGenres';
import { GENRES, GLOBAL_FEED } from './genres';

/** The genres of one member's works. */
export const memberGenreRoutes: Routes = {
  'GET /v2/profiles/:slug/works/content-categories/top': (call) => {
    const list = call.flag('isPrivate') ? getPrivateWorks(call) : getPublicWorks(call);
    return showCounts(
      call,
      [...countTags(call, list)].sort((a, b) => b[1] - a[1]),
    );
  },
  'GET /v2/profiles/:slug/works/content-categories/recent': (call) =>
    showCounts(call, [...countTags(call, getPublicWorks(call))]),

  'GET /v2/profiles/:slug/submissions-credited-on/top-content-categories': (call) => {
    const published = getPublicWorks(call).slice(0, call.number('submissionLimit', 20) * 5);
    const top = [...countTags(call, published)].sort((a, b) => b[1] - a[1]).slice(0, 5);
    return records(
      'contentCategory',
      top.map(([slug]) => showGenre(call, slug)),
    );
  },
};

const getPublicWorks = (call: Call) =>
  getPortfolio(call, getMember(call)).filter((work) => !work.isPrivate && !work.deletedDate);

const getPrivateWorks = (call: Call) =>
  call.db
    .get(works)
    .creditedTo(getOwnMember(call).id)
    .filter((work) => work.isPrivate && !work.deletedDate);

/** Genres with their number of works, the one used last first. */
function countTags(call: Call, list: readonly StoredWork[]): Map<string, number> {
  const [primaryOnly, approvedOnly] = [call.flag('primaryOnly'), call.text('approvedOnly') !== 'false'];
  const counts = new Map<string, number>();
  for (const { tags, primaryCategory } of list) {
    for (const tag of primaryOnly ? [primaryCategory ?? GLOBAL_FEED] : tags) {
      const isWanted = approvedOnly ? Object.hasOwn(GENRES, tag) : tag !== GLOBAL_FEED;
      if (isWanted) counts.set(tag, (counts.get(tag) ?? 0) + 1);
    }
  }
  return counts;
}

function showCounts(call: Call, counts: readonly (readonly [string, number])[]) {
  const shown = counts.slice(0, call.number('maxCategories', 30));
  return records(
    'contentCategoryContentCountsDetail',
    shown.map(([slug, count]) => showGenreCounts(call, slug, count)),
  );
}
