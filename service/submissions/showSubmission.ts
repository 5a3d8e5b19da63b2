import type { Submission, SubmissionActivity } from '@/features/submit/submission';

import { calls } from '../calls/calls';
import { findOption } from '../calls/pricingOptions';
import { showCall } from '../calls/showCall';
import { isOwn, isStaff } from '../profile/profileRights';
import { showProfile } from '../profile/showProfile';
import type { Call } from '../server/call';
import { showWork } from '../work/showWork';
import { canSeeWork } from '../work/workRights';
import {
  getCallOf,
  getLastActivityDate,
  getParty,
  type StoredActivity,
  type StoredEntry,
  type StoredSubmission,
} from './submissions';

const DAY = 86_400_000;

/** A submission with its works, where the viewer may see them. */
export function showSubmission(call: Call, submission: StoredSubmission): Submission {
  const { id, submitterId, callId: _call, pricingOptionId, entries, activity, ...kept } = submission;
  const { db } = call;
  const category = getCallOf(db, submission);
  const { status, statusDate, dateSubmitted } = submission;
  const isParty = isOwn(call, getParty(db, submitterId)) || isStaff(call.viewer);
  const mayKnowTerms = isParty || isOwn(call, getParty(db, category.ownerId));
  const isAccepted = status === 'accepted' || status === 'published';
  const last = activity.at(-1);
  // What is printed came out some day.
  const expectedPublicationDate =
    status === 'published'
      ? (submission.tearSheets[0]?.availableDate ?? statusDate)
      : category.expectedPublicationDate;
  return {
    id,
    ...kept,
    ...(!mayKnowTerms && { description: null, isProOption: false, paid: false, amountPaid: '0.00' }),
    dateLastActivity: getLastActivityDate(submission),
    latestActivityItem: isParty && last ? showActivity(call, last) : null,
    submitter: showProfile(call, getParty(db, submitterId)),
    category: { ...category, ...showCall(call, category), expectedPublicationDate },
    pricingOption: mayKnowTerms ? findOption(db, category, pricingOptionId) : null,
    locked: status !== 'unfinished' && status !== 'submitted',
    decisionDueDate: status === 'submitted' && dateSubmitted ? dateSubmitted + 30 * DAY : null,
    expectedPublicationDate,
    exclusivityReleaseDate:
      isAccepted && category.exclusivityReleaseDays
        ? statusDate + category.exclusivityReleaseDays * DAY
        : null,
    workEntries: entries
      .filter(({ deletedDate }) => !deletedDate || call.flag('includeDeletedWorks'))
      .filter(({ work }) => isParty || canSeeWork(db, call.viewer, work))
      .map((entry) => showEntry(call, submission, entry)),
    attachments: isParty ? submission.attachments : [],
    tearSheets: isParty ? submission.tearSheets : [],
  };
}

export const showEntry = (call: Call, submission: StoredSubmission, { work, ...entry }: StoredEntry) => ({
  ...entry,
  work: showWork(call, work),
  exclusivityTaken: isHeldElsewhere(submission, work),
});

/** Another magazine has the work already. */
export const isHeldElsewhere = ({ id }: StoredSubmission, { editRights }: StoredEntry['work']) =>
  editRights.some(({ contentType, contentTypeId }) => contentType === 'submission' && contentTypeId !== id);

export function showActivity(call: Call, item: StoredActivity): SubmissionActivity {
  const { id, type, dateCreated, text, notificationType = '' } = item;
  const profile = showProfile(call, getParty(call.db, item.profileId));
  const shown = { id, dateCreated, profile };
  if (type === 'sent_notification') return { ...shown, type, data: { notificationType, body: text } };
  if (type === 'refunded_submission') return { ...shown, type, message: text };
  const createdBy = showProfile(call, getParty(call.db, item.createdById ?? item.profileId));
  const data = { id, body: text, internal: false, sender: profile, createdBy, dateCreated };
  return { ...shown, type, message: text, data };
}

/** A submission as the page of one of its works names it. */
export function showSubmissionInfo({ db }: Call, submission: StoredSubmission) {
  const { id, title, submitterId, callId } = submission;
  const category = db.get(calls).byId(callId);
  const owner = { slug: category && getParty(db, category.ownerId).profile.slug };
  return {
    id,
    title,
    submitter: { id: submitterId },
    category: { title: category?.title ?? null, slug: category?.slug, owner },
  };
}
