import { calls } from '../calls/calls';
import { showsTrade } from '../discover/showsTrade';
import { follows } from '../profile/follows';
import { type Member, members } from '../profile/members';
import { getMember } from '../profile/profileRights';
import { getStoryWorks, publications } from '../publications/publications';
import { Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { showPage } from '../server/pages';
import type { Routes } from '../server/router';
import { showRankedWorks, showWork, showWorks } from '../work/showWork';
import { canSeeWork } from '../work/workRights';
import { isStanding, type StoredWork, works } from '../work/works';
import { getFollowedGenres } from './genreFollows';
import { GLOBAL_FEED } from './genres';
import {
  DEFAULT_RANKING,
  groupBatches,
  type Ranked,
  rankByDate,
  rankByPopularity,
  type RankingOptions,
} from './ranking';
import { createWorkFilter, type WorkFilter } from './visible';

const FOR_YOU = 'for-you';
const SECONDS_A_DAY = 86_400;
const DAY = SECONDS_A_DAY * 1000;
/** This world has a hundred members: what a hundred would love elsewhere, a quarter of them do here. */
const CROWD = 4;

export const feedRoutes: Routes = {
  'GET /v2/works/feed': (call) => showRanking(call, rankByPopularity),
  'GET /v2/works/feedV2': (call) => showRanking(call, rankByPopularity),
  'GET /v2/works/multi-feed': (call) => showRanking(call, rankByPopularity),
  'GET /v2/works/feed-grouped': (call) => showRanking(call, inBatches(rankByPopularity)),
  'GET /v2/works/latestV2': (call) => showRanking(call, rankByDate),
  'GET /v2/works/latest-multi-feed': (call) => showRanking(call, rankByDate),
  'GET /v2/works/latest-grouped': (call) => showRanking(call, inBatches(rankByDate)),

  'GET /v2/works/following-grouped': (call) =>
    showRankedWorks(call, () => {
      const followed = call.db.get(follows).by(call.member.id);
      const isShown = createWorkFilter(call.db, call.viewer, getFilter(call));
      return inBatches(rankByDate)(
        call.db.get(works).all.filter((work) => followed.has(work.uploaderProfileId) && isShown(work)),
        getOptions(call, []),
      );
    }),

  'GET /v2/works/best-of': (call) =>
    showRankedWorks(call, () =>
      rankByPopularity(getPublicWorks(call), { ...getOptions(call, []), decayDays: 3650 }),
    ),

  'GET /v2/works/search': (call) => {
    const tags = call.list('adminTags');
    const found = getPublicWorks(call).filter(({ adminTags }) =>
      tags.every((tag) => adminTags.includes(tag)),
    );
    return showWorks(call, found);
  },

  'GET /v2/discover/trending-team-works': (call) => {
    const made = getPublicWorks(call).filter(({ credits }) => credits.length > 3);
    return showRankedWorks(
      call,
      () => rankByPopularity(made, getOptions(call, [])),
      call.number('workLimit', 25), // its `limit` says how many to choose from
    );
  },

  'GET /v2/editorials/:slug/:editorial/works': (call) =>
    showPage(call, 'editorialWork', getEditorial(call), (work) => ({ work: showWork(call, work) })),
};

type Rank = (list: readonly StoredWork[], options: RankingOptions) => Ranked[];

const inBatches =
  (rank: Rank): Rank =>
  (list, options) =>
    groupBatches(rank(list, options), options);

function showRanking(call: Call, rank: Rank) {
  const asked = getAskedGenres(call);
  const feeds = asked.filter((genre) => genre === FOR_YOU || genre === GLOBAL_FEED);
  const genres = asked
    .flatMap((genre) => (genre === FOR_YOU ? getFollowedGenres(call) : genre))
    .filter((genre) => genre !== GLOBAL_FEED);
  const filter = { ...getFilter(call), genres, feeds, primaryOnly: call.flag('primaryOnly') };
  return showRankedWorks(call, () =>
    rank(
      call.db
        .get(works)
        .all.filter(createWorkFilter(call.db, call.viewer, filter))
        .filter(createCreditFilter(call)),
      getOptions(call, genres),
    ),
  );
}

/** Works by people of the trades and levels that are asked for. */
function createCreditFilter(call: Call): (work: StoredWork) => boolean {
  const trades = call.list('specialtyNames');
  const levels = call.list('securityLevels').map(Number);
  if (trades.length === 0 && levels.length === 0) return () => true;
  const isWanted = ({ profile }: Member) =>
    (trades.length === 0 || trades.includes(profile.defaultSpecialtyName)) &&
    (levels.length === 0 || levels.includes(profile.securityLevel));
  const wanted = new Set(
    call.db
      .get(members)
      .all.filter(isWanted)
      .map(({ id }) => id),
  );
  return (work) =>
    (trades.length === 0 || trades.some((trade) => showsTrade(trade, work))) &&
    work.credits.some((credit) => isStanding(credit) && wanted.has(credit.profileId));
}

/** The genres that are asked for, where "for you" stands for those that the member follows. */
function getAskedGenres(call: Call): string[] {
  const asked = [...call.list('contentCategorySlugs'), ...call.list('contentCategorySlug')];
  const usesOwn = asked.length === 0 && call.flag('useFollowedCategoriesAsDefault');
  return usesOwn ? [FOR_YOU] : asked;
}

const getPublicWorks = (call: Call) =>
  call.db.get(works).all.filter(createWorkFilter(call.db, call.viewer, getFilter(call)));

function getFilter(call: Call): WorkFilter {
  const date = getDate(call);
  // A feed of an earlier day shows what that day saw. Today's reaches back as far as members scroll.
  const isPast = date < call.db.startedAt - DAY;
  const cutoff = call.number('cutoffDays', 0);
  return {
    excludeSensitiveContent: call.flag('excludeSensitiveContent'),
    excludedGenres: call.list('excludeContentCategorySlugs'),
    includeMuted: call.flag('includeGloballyMuted'),
    isFeed: true,
    minLoveCount: call.number('minLoveCount', 0) / CROWD,
    ...(isPast && { until: date, since: cutoff > 0 ? date - cutoff * DAY : 0 }),
  };
}

/** The moment that a feed looks back from; since the start it stands still, so that every start ranks alike. */
function getDate(call: Call): number {
  const { startedAt } = call.db;
  return Math.min(startedAt, call.number('originDate', call.number('date', startedAt)));
}

function getOptions(call: Call, genres: readonly string[]): RankingOptions {
  const { decayDays, primaryBoost, batchLimit, batchDays, freshHours, teamBoost } = DEFAULT_RANKING;
  const days = call.number('decayDays', parseInt(call.text('decayLength') ?? '', 10) || decayDays);
  return {
    genres,
    now: getDate(call),
    decayDays: days,
    primaryBoost: call.number('primaryContentCategoryBoost', primaryBoost),
    batchLimit: call.number('postBatchLimit', batchLimit),
    batchDays: call.number('postBatchSeconds', batchDays * SECONDS_A_DAY) / SECONDS_A_DAY,
    freshHours: call.number('freshGracePeriodSeconds', freshHours * 3600) / 3600,
    teamBoost: call.number('multiCreditBoost', teamBoost),
  };
}

/** What a magazine published under one of its calls. */
function getEditorial(call: Call): StoredWork[] {
  const { id } = getMember(call);
  const printed = call.db.get(publications).findEditorial(id, call.param('editorial'));
  const isShown = createWorkFilter(call.db, call.viewer, {});
  // Before an issue is out, its magazine sees what will be in it.
  if (printed)
    return getStoryWorks(call.db, printed).filter(
      (work) => isShown(work) || (work.isPrivate && canSeeWork(call.db, call.viewer, work)),
    );
  const own = call.db.get(calls).of(id);
  const place = own.findIndex(({ slug }) => slug === call.param('editorial'));
  if (place < 0) throw new Refusal('notFound', 'Editorial not found');
  return call.db
    .get(works)
    .creditedTo(id)
    .filter((work) => work.id % own.length === place && isShown(work));
}
