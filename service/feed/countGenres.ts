import type { Call } from '../server/call';
import { works } from '../work/works';
import { genreFollows } from './genreFollows';
import { GENRES, GLOBAL_FEED } from './genres';
import { createWorkFilter } from './visible';

export const GENRE_SLUGS = [GLOBAL_FEED, ...Object.keys(GENRES)];

/** Genres with the works that the public saw since a date, and with their followers. */
export function countGenres(call: Call, slugs: readonly string[], since: number) {
  const counts = new Map(slugs.map((slug) => [slug, 0]));
  for (const { tags } of call.db.get(works).all.filter(createWorkFilter(call.db, null, { since }))) {
    for (const tag of tags) {
      const count = counts.get(tag);
      if (count !== undefined) counts.set(tag, count + 1);
    }
  }
  return slugs.map((slug) => showGenreCounts(call, slug, counts.get(slug) ?? 0));
}

export function showGenreCounts(call: Call, slug: string, trendingWorkCount: number) {
  const follows = [...call.db.get(genreFollows).values()];
  return {
    contentCategory: showGenre(call, slug),
    trendingWorkCount,
    followingCount: follows.filter((genres) => genres.has(slug)).length,
  };
}

export function showGenre(call: Call, slug: string) {
  const approved = Object.hasOwn(GENRES, slug);
  const title = (approved && GENRES[slug]) || slug;
  return {
    id: GENRE_SLUGS.indexOf(slug) + 1,
    slug,
    title,
    displayName: title,
    categoryType: approved ? 'genre' : 'hashtag',
    approved,
    adminOnly: false,
    ...(call.viewer && { followed: call.db.get(genreFollows).get(call.viewer.id)?.has(slug) ?? false }),
  };
}
