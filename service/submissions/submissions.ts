import type { SubmissionAttachment, SubmissionStatus } from '@/domain/submissions/submission';

import { calls, type StoredCall } from '../calls/calls';
import type { Db } from '../db';
import { type Member, members } from '../profile/members';
import type { StoredWork } from '../work/works';
import { createSubmissions } from './createSubmissions';
import type { Terms } from './terms';

/** One member's, or one organisation's, works for one call. */
export interface StoredSubmission {
  readonly id: number;
  readonly submitterId: number;
  readonly callId: number;
  status: SubmissionStatus;
  statusDate: number;
  readonly dateCreated: number;
  dateSubmitted: number | null;
  /** What the call said when it was sent. */
  expectedPublicationDate: number | null;
  lastSeen: number | null;
  archivedDate: number | null;
  title: string | null;
  description: string | null;
  optOutUpsells: boolean;
  pricingOptionId: number | null;
  isProOption: boolean;
  /** What the call asked for when it was sent; a magazine may ask for something else later. */
  terms: Terms | null;
  paid: boolean;
  amountPaid: string;
  readonly entries: StoredEntry[];
  /** The oldest first. */
  readonly activity: StoredActivity[];
  readonly attachments: SubmissionAttachment[];
  readonly tearSheets: { readonly attachment: SubmissionAttachment; readonly availableDate: number }[];
}

export interface StoredEntry {
  readonly id: number;
  order: number;
  readonly work: StoredWork;
  deletedDate: number | null;
}

export interface StoredActivity {
  readonly id: number;
  readonly type: 'add_message' | 'sent_notification' | 'refunded_submission';
  readonly dateCreated: number;
  readonly profileId: number;
  /** Who wrote it, where they wrote for an organisation. */
  readonly createdById?: number;
  readonly text: string;
  readonly notificationType?: string;
}

export class Submissions {
  private readonly byId = new Map<number, StoredSubmission>();
  private lastPartId = 0;

  constructor(first: readonly StoredSubmission[]) {
    for (const submission of first) this.add(submission);
  }

  get all(): readonly StoredSubmission[] {
    return [...this.byId.values()];
  }

  get(id: number): StoredSubmission | null {
    return this.byId.get(id) ?? null;
  }

  add(submission: StoredSubmission): StoredSubmission {
    this.byId.set(submission.id, submission);
    const parts = [...submission.entries, ...submission.activity, ...submission.attachments];
    this.lastPartId = Math.max(this.lastPartId, ...parts.map(({ id }) => id));
    return submission;
  }

  get nextId(): number {
    return Math.max(0, ...this.byId.keys()) + 1;
  }

  /** For entries, messages and files. */
  createPartId(): number {
    this.lastPartId += 1;
    return this.lastPartId;
  }
}

export const submissions = (db: Db) => new Submissions(createSubmissions(db));

/** When a photo left the submission: it was taken out, or whoever made it deleted it everywhere. */
export const getRemovalDate = ({ deletedDate, work }: StoredEntry): number | null =>
  deletedDate ?? work.deletedDate;

/** In the order that the submitter gave them. */
export const getStandingWorks = ({ entries }: StoredSubmission): StoredWork[] =>
  entries
    .filter((entry) => !getRemovalDate(entry))
    .toSorted((one, other) => one.order - other.order)
    .map(({ work }) => work);

export const hasStandingWork = ({ entries }: StoredSubmission, work: StoredWork): boolean =>
  entries.some((entry) => entry.work === work && !getRemovalDate(entry));

export const getLastActivityDate = ({ activity, dateCreated }: StoredSubmission): number =>
  activity.at(-1)?.dateCreated ?? dateCreated;

export const countUnseenSubmissions = (db: Db, submitterId: number): number =>
  db
    .get(submissions)
    .all.filter((one) => one.submitterId === submitterId && one.status !== 'deleted' && isUnseen(one)).length;

/** What a profile has sent, whatever became of it. */
export const getFinishedSubmissions = (db: Db, submitterId: number): readonly StoredSubmission[] =>
  db
    .get(submissions)
    .all.filter((one) => one.submitterId === submitterId && !['unfinished', 'deleted'].includes(one.status));

/** Who puts something away has done with it. */
const isUnseen = (submission: StoredSubmission) =>
  submission.status !== 'unfinished' &&
  submission.archivedDate === null &&
  (submission.lastSeen ?? 0) < getLastActivityDate(submission);

export function getCallOf(db: Db, { callId }: StoredSubmission): StoredCall {
  const call = db.get(calls).byId(callId);
  if (!call) throw new Error(`There is no call ${callId}`);
  return call;
}

/** The same, as far as it binds this submission. */
export const getTermsOf = (db: Db, submission: StoredSubmission): StoredCall => ({
  ...getCallOf(db, submission),
  ...submission.terms,
});

/** What was submitted or paid keeps the terms of its option. */
export const isSettled = ({ status, paid }: StoredSubmission) => status !== 'unfinished' || paid;

/** Some magazines let the works be changed after they accepted them. */
export function isLocked(db: Db, submission: StoredSubmission): boolean {
  if (submission.status === 'accepted') return getCallOf(db, submission).lockOnAccept ?? false;
  return submission.status !== 'unfinished' && submission.status !== 'submitted';
}

export function getParty(db: Db, id: number): Member {
  const party = db.get(members).byId(id);
  if (!party) throw new Error(`There is no member ${id}`);
  return party;
}
