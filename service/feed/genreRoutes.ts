import { plainJson, record, records } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { showWork } from '../work/showWork';
import { countGenres, GENRE_SLUGS } from './countGenres';
import { genreFollows, getFollowedGenres } from './genreFollows';
import { getHeroWorks } from './heroWorks';

const RECORD_TYPE = 'contentCategoryContentCountsDetail';
const MONTH = 30 * 86_400_000;

export const genreRoutes: Routes = {
  'GET /v2/works/content-categories/top': (call) => {
    const counted = countGenres(call, GENRE_SLUGS, call.number('startDate', getUsualStart()));
    const busiest = counted.sort((a, b) => b.trendingWorkCount - a.trendingWorkCount);
    // The global feed is no genre and takes nobody's place.
    return records(RECORD_TYPE, busiest.slice(0, call.number('maxCategories', 30) + 1));
  },
  'GET /v2/content-categories/following': (call) => {
    call.requireMember();
    return records(RECORD_TYPE, countGenres(call, getFollowedGenres(call), getUsualStart()));
  },
  'GET /v2/content-categories/:slug': (call) => {
    const since = call.number('trendingWorkCountStartDate', getUsualStart());
    return record(RECORD_TYPE, countGenres(call, [call.param('slug')], since)[0]);
  },

  'POST /v2/content-categories/:slug/follow': (call) => {
    getFollowed(call).add(call.param('slug'));
  },
  'POST /v2/content-categories/:slug/unfollow': (call) => {
    getFollowed(call).delete(call.param('slug'));
  },

  'GET /app-api/caching/content-category-hero-works': (call) => {
    const heroes = getHeroWorks(call.db, call.list('slugs'));
    return plainJson(Object.fromEntries(heroes.map(([slug, work]) => [slug, showWork(call, work)])));
  },
};

const getUsualStart = () => Date.now() - 2 * MONTH;

function getFollowed(call: Call): Set<string> {
  const all = call.db.get(genreFollows);
  const followed = all.get(call.member.id) ?? new Set();
  all.set(call.member.id, followed);
  return followed;
}
