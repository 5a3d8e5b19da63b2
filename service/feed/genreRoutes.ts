import { getHeroWorks } from './heroWorks';
import { plainJson, record, records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { showWork } from '../work/showWork';
import { getShowDate, works } from '../work/works';
import { genreFollows, getFollowedGenres } from './genreFollows';
import { GENRES, GLOBAL_FEED } from './genres';

const MONTH = 30 * 86_400_000;
const SLUGS = [GLOBAL_FEED, ...Object.keys(GENRES)];

export const genreRoutes: Routes = {
  'GET /v2/works/content-categories/top': (call) => {
    const since = call.number('startDate', Date.now() - 2 * MONTH);
    const counted = SLUGS.map((slug) => countGenre(call, slug, since));
    const busiest = counted.sort((a, b) => b.trendingWorkCount - a.trendingWorkCount);
    // The global feed is no genre and takes nobody's place.
    return records(
      'contentCategoryContentCountsDetail',
      busiest.slice(0, call.number('maxCategories', 30) + 1),
    );
  },

  'GET /v2/content-categories/following': (call) => {
    call.requireMember();
    const counted = getFollowedGenres(call).map((slug) => countGenre(call, slug, Date.now() - 2 * MONTH));
    return records('contentCategoryContentCountsDetail', counted);
  },

  'GET /v2/content-categories/:slug': (call) => {
    const since = call.number('trendingWorkCountStartDate', Date.now() - 2 * MONTH);
    return record('contentCategoryContentCountsDetail', countGenre(call, call.param('slug'), since));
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

function getFollowed(call: Call): Set<string> {
  const followed = call.db.get(genreFollows).get(call.member.id);
  if (!followed) throw new Refusal('unauthorized', 'Only members follow genres.');
  return followed;
}

/** A genre with its works since a date and its followers. */
export function countGenre(call: Call, slug: string, since: number) {
  const follows = call.db.get(genreFollows);
  const inGenre = call.db.get(works).all.filter(({ tags, isPrivate }) => !isPrivate && tags.includes(slug));
  return {
    contentCategory: showGenre(call, slug),
    trendingWorkCount: inGenre.filter((work) => getShowDate(work) >= since).length,
    followingCount: [...follows.values()].filter((genres) => genres.has(slug)).length,
  };
}

export function showGenre(call: Call, slug: string) {
  const approved = slug in GENRES;
  const title = GENRES[slug] ?? slug;
  return {
    id: SLUGS.indexOf(slug) + 1,
    slug,
    title,
    displayName: title,
    categoryType: approved ? 'genre' : 'hashtag',
    approved,
    adminOnly: false,
    ...(call.viewer && { followed: call.db.get(genreFollows).get(call.viewer.id)?.has(slug) ?? false }),
  };
}
