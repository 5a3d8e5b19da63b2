import type { ContentCategoryAdmin } from '@/admin/moderation/genres/workGenreAdmin';

import { HISTORY_DAYS } from '../db';
import { GENRES, GLOBAL_FEED } from '../feed/genres';
import { members } from '../profile/members';
import { requireStaff } from '../profile/profileRights';
import { random } from '../random';
import { plainJson, records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { getWork } from '../work/workRights';
import { getShowDate, type StoredWork } from '../work/works';
import { genreMutes } from './genreMutes';

const DAY = 86_400_000;
/** Approved genres come first; free tags get the numbers after them. */
const GENRE_SLUGS = [...Object.keys(GENRES), GLOBAL_FEED];
const FIRST_TAG_ID = 1000;

/** The genres of a work, for staff to see and to change. */
export const workGenreRoutes: Routes = {
  'GET /v2/admin/works/:slug/content-categories': (call) => {
    requireStaff(call);
    const work = getWork(call);
    return records(
      'contentCategoryAdmin',
      work.tags.map((slug) => showGenre(call, work, slug)),
    );
  },
  'POST /v2/works/:slug/content-categories/add': (call) => {
    requireStaff(call);
    const work = getWork(call);
    const genre = call.bodyText('slug');
    if (!genre || !Object.hasOwn(GENRES, genre)) throw new Refusal('badRequest', 'There is no such genre.');
    if (!work.tags.includes(genre)) work.tags = [...work.tags, genre];
  },
  'DELETE /v2/works/:slug/content-categories/:id': (call) => {
    requireStaff(call);
    const work = getWork(call);
    work.tags = work.tags.filter((slug) => getGenreId(slug) !== Number(call.param('id')));
    if (work.primaryCategory && !work.tags.includes(work.primaryCategory)) work.primaryCategory = null;
  },
  'POST /v2/works/:slug/content-categories/:id/set-mute-status': (call) => {
    requireStaff(call);
    const { id } = getWork(call);
    const all = call.db.get(genreMutes);
    const muted = all.get(id) ?? new Map<string, number>();
    all.set(id, muted);
    if (call.body.muted === true) muted.set(call.param('id'), Date.now());
    else muted.delete(call.param('id'));
  },

  /** The web app's own classifier. */
  'POST /app-api/classify-image': (call) => {
    requireStaff(call);
    const r = random('classify', call.bodyText('url') ?? '');
    const scores = call.bodyTexts('choices').map((text) => ({ text, score: r.next() ** 4 }));
    const sum = scores.reduce((total, { score }) => total + score, 0) || 1;
    return plainJson({
      status: 'ok',
      result: scores
        .map(({ text, score }) => ({ text, score: score / sum }))
        .sort((a, b) => b.score - a.score),
    });
  },
};

function showGenre({ db }: Call, work: StoredWork, slug: string): ContentCategoryAdmin {
  const dateMuted = db.get(genreMutes).get(work.id)?.get(slug) ?? null;
  const isGenre = Object.hasOwn(GENRES, slug);
  const adder = isGenre ? null : db.get(members).byId(work.uploaderProfileId)?.profile;
  return {
    contentCategory: {
      id: getGenreId(slug),
      slug,
      displayName: GENRES[slug] ?? (slug === GLOBAL_FEED ? 'Admin: Global feed' : slug.replaceAll('-', ' ')),
      categoryType: isGenre ? 'genre' : 'hashtag',
      approved: isGenre,
      adminOnly: slug === GLOBAL_FEED,
      description: null,
      createdDate: db.startedAt - HISTORY_DAYS * DAY,
      createdBy: adder ? { slug: adder.slug, fullName: adder.fullName } : null,
      dateDeleted: null,
    },
    workContentCategory: {
      isPrimary: slug === work.primaryCategory,
      weight: slug === work.primaryCategory ? 1 : 0.5,
      boost: null,
      muted: dateMuted !== null,
      dateMuted,
      showDate: getShowDate(work),
      dateCreated: work.dateCreated,
      createdBy: work.uploaderProfileId,
      dateDeleted: null,
    },
  };
}

function getGenreId(slug: string): number {
  const place = GENRE_SLUGS.indexOf(slug);
  return place < 0 ? FIRST_TAG_ID + random('tag', slug).whole(0, 1_000_000) : place + 1;
}
