import { members } from '../profile/members';
import { showProfile } from '../profile/showProfile';
import type { Call } from '../server/call';
import { showWork } from '../work/showWork';
import { canSeeWork } from '../work/workRights';
import { calls } from './calls';
import { showCall } from './showCall';
import type { StoredSubmission } from './submissions';

export function showSubmission(call: Call, submission: StoredSubmission) {
  const { id, title, submitterId, magazineId, isPending, works } = submission;
  const submitter = call.db.get(members).byId(submitterId);
  const category = call.db.get(calls).of(magazineId)[0];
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
  const category = call.db.get(calls).of(submission.magazineId)[0];
  return {
    id: submission.id,
    title: submission.title,
    submitter: { id: submission.submitterId },
    category: { title: category?.title ?? null, slug: category?.slug, owner: { slug: magazine?.slug } },
  };
}
