import { showGenre } from '../feed/countGenres';
import { records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { showPage } from '../server/pages';
import type { Routes } from '../server/router';
import { calls, type StoredCall } from './calls';
import { findCalls, shuffle } from './findCalls';
import { savedCalls, showCall } from './showCall';

const LONGEST = 1000;

/** Where photographers look for a magazine. */
export const callListRoutes: Routes = {
  'GET /v2/submission-categories/search-and-filter': (call) => showCalls(call, findCalls(call)),
  'GET /v2/submission-categories/random-by-level/:level': (call) =>
    showCalls(call, shuffle(findCalls(call, call.param('level')))),
  'GET /v2/submission-categories/by-genre': (call) => {
    const [genre, section] = [call.text('genre'), call.text('section')];
    const isSpecial = ({ genres }: StoredCall) => genres[0] === genre;
    return showCalls(
      call,
      findCalls(call)
        .filter((one) => section === null || isSpecial(one) === (section === 'specialized'))
        .filter(({ sponsored }) => !sponsored || call.text('includePromoted') !== 'false'),
    );
  },
  'GET /v2/submission-categories/sponsored': (call) =>
    showCalls(
      call,
      findCalls(call).filter(({ sponsored }) => sponsored),
    ),
  'GET /v2/submission-categories/only-on-pelgra': (call) =>
    showCalls(
      call,
      findCalls(call).filter((one) => showCall(call, one).owner.pelgraExclusive),
    ),
  'GET /v2/submission-categories/pro-plus-categories': (call) => {
    const [least, most] = [call.number('minPrice', 0), call.number('maxPrice', Infinity)];
    const hours = call.number('maxReviewTimeInHours', Infinity);
    const suits = ({ pricingOptions = [] }: StoredCall) =>
      pricingOptions.some(({ proPrice, decisionTimeframeHours }) => {
        const price = Number(proPrice ?? Infinity);
        return price >= least && price <= most && (decisionTimeframeHours ?? Infinity) <= hours;
      });
    return showCalls(call, findCalls(call).filter(suits));
  },

  'GET /v2/content-categories/open-call-for-work-counts': (call) => {
    const open = findCalls(call);
    const counted = call.list('slugs').map((slug) => ({
      contentCategory: showGenre(call, slug),
      openCallForWorkCount: open.filter(({ genres }) => genres.includes(slug)).length,
    }));
    return records('contentCategoryDetail', counted);
  },

  'POST /v2/submission-categories/:id/save': (call) => {
    call.db.get(savedCalls).add(getKey(call));
  },
  'POST /v2/submission-categories/:id/unsave': (call) => {
    call.db.get(savedCalls).delete(getKey(call));
  },
  'GET /v2/current-profile/saved-categories': (call) => {
    const own = `${call.member.id}/`;
    const ids = [...call.db.get(savedCalls)].filter((key) => key.startsWith(own)).reverse();
    const saved = ids.flatMap((key) => call.db.get(calls).byId(Number(key.slice(own.length))) ?? []);
    return showPage(call, 'savedSubmissionCategory', saved, (one) => ({ category: showCall(call, one) }));
  },
};

/** These lists have one page. */
function showCalls(call: Call, found: readonly StoredCall[]) {
  const limit = Math.min(LONGEST, call.number('limit', 20));
  return records(
    'submissionCategory',
    found.slice(0, limit).map((one) => showCall(call, one)),
  );
}

function getKey(call: Call): string {
  const found = call.db.get(calls).byId(Number(call.param('id')));
  if (!found) throw new Refusal('notFound', 'Category not found');
  return `${call.member.id}/${found.id}`;
}
