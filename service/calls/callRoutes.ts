import type { SubmissionCategory } from '@/features/calls/submissionCategory';

import type { Db } from '../db';
import { members } from '../profile/members';
import { getMember, getOwnMember, mayManage } from '../profile/profileRights';
import { showProfile } from '../profile/showProfile';
import { record, records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { showPage } from '../server/pages';
import type { Routes } from '../server/router';
import { showWork } from '../work/showWork';
import { canSeeWork } from '../work/workRights';
import { calls, type StoredCall } from './calls';
import { type StoredSubmission, submissions } from './submissions';
import { getSubmissionStats } from './submissionStats';

/** Calls that members saved, as "member/call". */
const savedCalls = (_db: Db) => new Set<string>();

/** What profiles and works ask about calls for work and submissions. */
export const callRoutes: Routes = {
  'GET /v2/profiles/:slug/submission-categories': (call) => {
    const { id } = getMember(call);
    const own = call.db.get(calls).filter((one) => one.ownerId === id && isOpen(one));
    return records(
      'submissionCategory',
      own.map((one) => showCall(call, one)),
    );
  },
  'GET /v2/profiles/:slug/submission-categories/:call': (call) => {
    const { id } = getMember(call);
    const found = call.db
      .get(calls)
      .find(({ ownerId, slug }) => ownerId === id && slug === call.param('call'));
    if (!found) throw new Refusal('notFound', 'Call not found');
    const { ownerId: _owner, ...whole } = found;
    return record('submissionCategory', { ...whole, ...showCall(call, found) });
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

const isOpen = ({ closeDate }: StoredCall) => closeDate === null || closeDate > Date.now();

/** Lists leave out what only the call's own page shows. */
export function showCall(call: Call, stored: StoredCall): SubmissionCategory {
  const {
    ownerId,
    copyrightOwnerOnly: _c,
    lockOnAccept: _l,
    wardrobeCreditsRequired: _w,
    ...listed
  } = stored;
  const { pricingOptions: _p, ...shown } = listed;
  const owner = call.db.get(members).byId(ownerId);
  if (!owner) throw new Error(`Call ${stored.id} has no owner`);
  return {
    ...shown,
    owner: showProfile(call, owner),
    saved: !!call.viewer && call.db.get(savedCalls).has(`${call.viewer.id}/${stored.id}`),
    publicCategoryCount: call.db.get(calls).filter((other) => other.ownerId === ownerId && isOpen(other))
      .length,
  };
}

function isParty(call: Call, { submitterId, magazineId }: StoredSubmission) {
  const parties = [submitterId, magazineId].flatMap((id) => call.db.get(members).byId(id) ?? []);
  return parties.some((party) => mayManage(call, party));
}

function showSubmission(call: Call, submission: StoredSubmission) {
  const { id, title, submitterId, magazineId, isPending, works } = submission;
  const submitter = call.db.get(members).byId(submitterId);
  const category = call.db.get(calls).find(({ ownerId }) => ownerId === magazineId);
  const date = Math.max(...works.map(({ dateCreated }) => dateCreated));
  return {
    id,
    status: isPending ? 'submitted' : 'accepted',
    statusDate: date,
    dateCreated: date,
    dateSubmitted: date,
    dateLastActivity: date,
    lastSeen: date,
    title,
    description: null,
    submitter: submitter && showProfile(call, submitter),
    category: category && showCall(call, category),
    pricingOption: category?.pricingOptions?.[0] ?? null,
    isProOption: false,
    paid: false,
    amountPaid: '0.00',
    optOutUpsells: false,
    locked: isPending,
    archivedDate: null,
    decisionDueDate: isPending ? date + 30 * 86_400_000 : null,
    expectedPublicationDate: category?.expectedPublicationDate ?? null,
    exclusivityReleaseDate: null,
    workEntries: works
      .filter((work) => canSeeWork(call.db, call.viewer, work))
      .filter(({ deletedDate }) => !deletedDate || call.flag('includeDeletedWorks'))
      .map((work, index) => ({
        id: id * 100 + index,
        order: index + 1,
        work: showWork(call, work),
        exclusivityTaken: isPending,
        deletedDate: null,
      })),
    attachments: [],
    tearSheets: [],
  };
}

/** A submission as the page of one of its works names it. */
export function showSubmissionInfo(call: Call, submission: StoredSubmission) {
  const magazine = call.db.get(members).byId(submission.magazineId)?.profile;
  const category = call.db.get(calls).find(({ ownerId }) => ownerId === submission.magazineId);
  return {
    id: submission.id,
    title: submission.title,
    submitter: { id: submission.submitterId },
    category: { title: category?.title ?? null, slug: category?.slug, owner: { slug: magazine?.slug } },
  };
}
