import type { FeedRow } from '@/domain/works/work';

import { getShowDate, type StoredWork } from '../work/works';

const DAY = 86_400_000;

export interface Ranked {
  readonly work: StoredWork;
  readonly feedRow: FeedRow;
}

export interface RankingOptions {
  readonly now: number;
  /** How fast yesterday's friends stop counting. */
  readonly decayDays: number;
  /** Works of the first one count for more where it is their main genre. */
  readonly genres: readonly string[];
  readonly primaryBoost: number;
  /** Of one poster, so many works within so many days keep their full score. */
  readonly batchLimit: number;
  readonly batchDays: number;
  readonly freshHours: number;
  readonly teamBoost: number;
}

export const DEFAULT_RANKING: Omit<RankingOptions, 'now'> = {
  decayDays: 2,
  genres: [],
  primaryBoost: 2,
  batchLimit: 1,
  batchDays: 7,
  freshHours: 36,
  teamBoost: 1,
};

/** What members love now, with room for new works and for everybody. */
export function rankByPopularity(works: readonly StoredWork[], options: RankingOptions): Ranked[] {
  const scored = works.map((work) => score(work, options)).sort(byScore);

  // A poster's second-best work of the week makes way for others.
  const batches = new Map<number, number>();
  for (const one of scored) {
    const batch = getBatch(one, options);
    const before = batches.get(batch) ?? 0;
    batches.set(batch, before + 1);
    one.feedRow.score *= 0.45 ** Math.floor(before / options.batchLimit);
  }
  return scored.sort(byScore);
}

export function rankByDate(works: readonly StoredWork[], options: RankingOptions): Ranked[] {
  return works.map((work) => score(work, options)).sort((a, b) => b.feedRow.showDate - a.feedRow.showDate);
}

/** The best works of each batch, which say how many they stand for. */
export function groupBatches(ranked: readonly Ranked[], options: RankingOptions): Ranked[] {
  const batches = new Map<number, Ranked[]>();
  for (const one of ranked) {
    const key = getBatch(one, options);
    batches.set(key, [...(batches.get(key) ?? []), one]);
  }
  return ranked.flatMap((one) => {
    const batch = batches.get(getBatch(one, options)) ?? [];
    if (batch.indexOf(one) >= options.batchLimit) return [];
    const postSumScore = batch.reduce((sum, { feedRow }) => sum + feedRow.score, 0);
    return [{ ...one, feedRow: { ...one.feedRow, postCount: batch.length, postSumScore } }];
  });
}

/** More than there are batches, so that poster and batch make one number. */
const BATCHES = 100_000;

/** What one poster showed within some days. */
function getBatch({ work, feedRow }: Ranked, { now, batchDays }: RankingOptions): number {
  return work.uploaderProfileId * BATCHES + Math.floor((now - feedRow.showDate) / (batchDays * DAY));
}

type Scored = { readonly work: StoredWork; readonly feedRow: FeedRow & { score: number } };

function score(work: StoredWork, options: RankingOptions): Scored {
  const showDate = getShowDate(work);
  const days = Math.max(0, options.now - showDate) / DAY;
  const isMain = options.genres.includes(work.primaryCategory ?? '');
  const scoreBoost = (isMain ? options.primaryBoost : 1) * (work.credits.length > 2 ? options.teamBoost : 1);
  const freshBoost = days * 24 < options.freshHours ? 1.6 : 1;
  const worn = 1 + days / (options.decayDays * 7);
  const interest = work.lovedBy.size + work.commentCount * 0.5 + 1;
  const value = (interest * scoreBoost * freshBoost) / (worn * Math.sqrt(worn));
  return {
    work,
    feedRow: { score: value, scoreBoost, freshBoost, showDate, postCount: 1, postSumScore: value },
  };
}

const byScore = (a: Ranked, b: Ranked) => b.feedRow.score - a.feedRow.score || b.work.id - a.work.id;
