import { members } from '../profile/members';
import { getMember, getOwnMember, mayManage } from '../profile/profileRights';
import { record, records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { showPage } from '../server/pages';
import type { Routes } from '../server/router';
import { calls } from './calls';
import { isOpen, showCall } from './showCall';
import { showSubmission } from './showSubmission';
import { type StoredSubmission, submissions } from './submissions';
import { getSubmissionStats } from './submissionStats';

/** What profiles and works ask about calls for work and submissions. */
export const callRoutes: Routes = {
  'GET /v2/profiles/:slug/submission-categories': (call) => {
    const { id } = getMember(call);
    const own = call.db.get(calls).of(id).filter(isOpen);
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
  'GET /v2/profiles/:slug/submissions': (call) => {
    const { id } = getOwnMember(call);
    const sent = [...call.db.get(submissions).values()].filter(({ submitterId }) => submitterId === id);
    return showPage(call, 'submission', sent, (one) => showSubmission(call, one));
  },
  'GET /v2/submission-stats/:slug/submission-percentile': (call) =>
    record(
      'publisherSubmissionStats',
      getSubmissionStats(getMember(call), call.number('categoryId', 0) || null),
    ),
  'GET /v2/submissions/:id/detail': (call) => {
    const submission = call.db.get(submissions).get(Number(call.param('id')));
    if (!submission) throw new Refusal('notFound', 'Submission not found');
    if (submission.isPending && !isParty(call, submission)) {
      throw new Refusal('unauthorized', 'You can’t see this submission.');
    }
    return record('submission', showSubmission(call, submission));
  },
};

function isParty(call: Call, { submitterId, magazineId }: StoredSubmission) {
  const parties = [submitterId, magazineId].flatMap((id) => call.db.get(members).byId(id) ?? []);
  return parties.some((party) => mayManage(call, party));
}
