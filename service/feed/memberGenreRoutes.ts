import { getMember } from '../profile/profileRights';
import { records } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { type StoredWork, works } from '../work/works';
import { countGenre, showGenre } from './genreRoutes';
import { GENRES } from './genres';

/** The genres of one member's works. */
export const memberGenreRoutes: Routes = {
  'GET /v2/profiles/:slug/works/content-categories/top': (call) => {
    const counts = countTags(getChosenWorks(call), call.flag('primaryOnly'));
    return showCounts(
      call,
      [...counts].sort((a, b) => b[1] - a[1]),
    );
  },
  'GET /v2/profiles/:slug/works/content-categories/recent': (call) =>
    showCounts(call, [...countTags(getChosenWorks(call), call.flag('primaryOnly'))]),

  'GET /v2/profiles/:slug/submissions-credited-on/top-content-categories': (call) => {
    const published = call.db
      .get(works)
      .creditedTo(getMember(call).id)
      .slice(0, call.number('submissionLimit', 20) * 5);
    const top = [...countTags(published, false)].sort((a, b) => b[1] - a[1]).slice(0, 5);
    return records(
      'contentCategory',
      top.map(([slug]) => showGenre(call, slug)),
    );
  },
};

function getChosenWorks(call: Call): StoredWork[] {
  const isPrivate = call.flag('isPrivate');
  const own = call.db.get(works).creditedTo(getMember(call).id);
  return own.filter((work) => !work.deletedDate && work.isPrivate === isPrivate);
}

/** Genres with their number of works, the one used last first. */
function countTags(list: readonly StoredWork[], primaryOnly: boolean): Map<string, number> {
  const counts = new Map<string, number>();
  for (const { tags, primaryCategory } of list) {
    for (const tag of primaryOnly && primaryCategory ? [primaryCategory] : tags) {
      if (tag in GENRES) counts.set(tag, (counts.get(tag) ?? 0) + 1);
    }
  }
  return counts;
}

function showCounts(call: Call, counts: readonly (readonly [string, number])[]) {
  const shown = counts.slice(0, call.number('maxCategories', 30));
  return records(
    'contentCategoryContentCountsDetail',
    shown.map(([slug, count]) => ({ ...countGenre(call, slug, 0), trendingWorkCount: count })),
  );
}
