import { getMember, mayManage } from '../profile/profileRights';
import { record, records, Refusal } from '../server/answers';
import type { Routes } from '../server/router';
import { calls } from './calls';
import { isListed, showCall } from './showCall';
import { getSubmissionStats } from './submissionStats';

/** What profiles ask about calls for work. */
export const callRoutes: Routes = {
  'GET /v2/profiles/:slug/submission-categories': (call) => {
    const { id } = getMember(call);
    const own = call.db.get(calls).of(id).filter(isListed(call.db));
    return records(
      'submissionCategory',
      own.map((one) => showCall(call, one)),
    );
  },
  'GET /v2/profiles/:slug/submission-categories/:call': (call) => {
    const owner = getMember(call);
    const found = call.db.get(calls).bySlug(owner.id, call.param('call'));
    const isDraft = found?.publishedDate === null;
    if (!found || (isDraft && !mayManage(call, owner))) throw new Refusal('notFound', 'Category not found');
    return record('submissionCategory', { ...found, ...showCall(call, found) });
  },
  'GET /v2/submission-stats/:slug/submission-percentile': (call) =>
    record(
      'publisherSubmissionStats',
      getSubmissionStats(call.db, getMember(call), call.number('categoryId', 0) || null),
    ),
};
