import { getPrint } from '../pictures/prints';
import { plainJson, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { showPage } from '../server/pages';
import type { Routes } from '../server/router';
import { showWork } from '../work/showWork';
import { type StoredWork, works } from '../work/works';
import { DIMENSIONS, embedText, embedWork, getDistance } from './embeddings';
import { createWorkFilter } from './visible';

const FARTHEST = 0.85;
const MOST = 500;

interface Find {
  readonly work: StoredWork;
  readonly distance: number;
}

const getMerit = ({ work, distance }: Find) => 1 - distance + work.lovedBy.size / 500;

/** Finds photos by what they show. */
export const photoSearchRoutes: Routes = {
  'POST /app-api/clip-embedding': (call) => {
    const input = call.bodyText('input') ?? '';
    // The address of one of our own pictures stands for what it shows.
    const [, uuid] = /\/original\/([\w-]+?)[_.]/.exec(input) ?? [];
    const work = uuid && call.db.get(works).all.find((one) => one.uuid === uuid);
    return plainJson({ status: 'ok', embedding: work ? embedWork(work) : embedText(input) });
  },

  'POST /v2/works/search': (call) => {
    const { sort, offset, limit } = call.body;
    const point = getWantedPoint(call);
    const isShown = createWorkFilter(call.db, call.viewer, {
      includeMuted: call.body.includeGloballyMuted === true,
      excludeSensitiveContent: call.body.excludeSensitiveContent === true,
      excludedGenres: call.body.excludeAI === true ? ['ai'] : [],
    });

    const found = call.db
      .get(works)
      .all.filter(isShown)
      .map((work) => ({ work, distance: getDistance(point, embedWork(work)) }));
    const near = found.filter(({ distance }) => distance < FARTHEST).sort((a, b) => a.distance - b.distance);
    const best = near.slice(0, MOST);
    if (sort === 'loves') best.sort((a, b) => b.work.lovedBy.size - a.work.lovedBy.size);
    if (sort === 'similarityAndLoves') best.sort((a, b) => getMerit(b) - getMerit(a));

    const most = Math.max(1, ...best.map(({ work }) => work.lovedBy.size));
    const show = ({ work, distance }: Find) => {
      const normLoveCount = work.lovedBy.size / most;
      return showWork(call, work, {
        searchRow: { distance, normDistance: distance / FARTHEST, normLoveCount },
      });
    };
    return showPage(call, 'work', spreadScenes(best), show, Number(limit) || 25, Number(offset) || 0);
  },
};

/** How many others stand between two pictures of one scene, and how far down those are looked for. */
const APART = 6;
const REACH = 24;

const getScene = ({ work }: Find) => (work.print === null ? work : getPrint(work.print).shot);

/** Pictures of one scene are alike, and would fill the screen. */
function spreadScenes(finds: readonly Find[]): Find[] {
  const rest = [...finds];
  const spread: Find[] = [];
  while (rest.length > 0) {
    const shown = spread.slice(-APART).map(getScene);
    const next = rest.slice(0, REACH).findIndex((find) => !shown.includes(getScene(find)));
    spread.push(...rest.splice(Math.max(0, next), 1));
  }
  return spread;
}

/** Between the words and the example, as far as each is given. */
function getWantedPoint(call: Call): number[] {
  const { embedding, workSlug, textEmbeddingWeight, workEmbeddingWeight } = call.body;
  const words = Array.isArray(embedding) ? embedding.slice(0, DIMENSIONS).map(Number) : null;
  const example = typeof workSlug === 'string' ? call.db.get(works).bySlug(workSlug) : null;
  const point = example && embedWork(example);
  if (!words && !point) throw new Refusal('badRequest', 'Please tell us what to look for.');
  if (!words || !point) return words ?? point ?? [];
  const [wordShare, pointShare] = [Number(textEmbeddingWeight) || 1, Number(workEmbeddingWeight) || 1];
  const mixed = words.map((value, index) => value * wordShare + (point[index] ?? 0) * pointShare);
  const length = Math.hypot(...mixed) || 1;
  return mixed.map((value) => value / length);
}
