import type { PricingOption } from '@/features/calls/pricingOption';

import { isOpen } from '../calls/showCall';
import type { Db } from '../db';
import { Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { tellTeam } from '../work/tellTeam';
import { isStanding, type StoredEditRight, type StoredWork } from '../work/works';
import { addActivity } from './submissionNews';
import { getCallOf, getParty, getStandingWorks, type StoredSubmission } from './submissions';

/** Refuses what a magazine could not work with. */
export function checkSubmission({ db }: Call, submission: StoredSubmission) {
  const { status, title } = submission;
  const call = getCallOf(db, submission);
  const option = getOption(db, submission);
  const count = getStandingWorks(submission).length;
  const counts = option?.isCustomImageNum ? option : call;
  const refuse = (exceptionName: string, message: string) => {
    throw new Refusal('userError', message, 'submissionFailed', { exceptionName });
  };

  if (status === 'deleted') refuse('SubmissionDeleted', 'This submission was deleted.');
  if (status === 'unfinished' && !isOpen(call)) refuse('SubmissionCategoryClosed', 'This call has closed.');
  if (!option) refuse('MissingPricingOption', 'Choose an option first.');
  if (count < counts.minImages || (counts.maxImages && count > counts.maxImages)) {
    refuse('InvalidImageCount', 'This call asks for another number of photos.');
  }
  if (!title?.trim()) refuse('MissingTitle', 'Your submission needs a title.');
}

/** A submission that was sent already stays as it is: who sends it again has only edited it. */
export function sendSubmission(call: Call, submission: StoredSubmission) {
  checkSubmission(call, submission);
  if (submission.status !== 'unfinished') return;

  const { expectedPublicationDate, receivedText } = getCallOf(call.db, submission);
  submission.status = 'submitted';
  submission.statusDate = submission.dateSubmitted = Date.now();
  submission.expectedPublicationDate = expectedPublicationDate;
  if (call.body.copyrightHolder === true) declareCopyright(submission);
  for (const work of getStandingWorks(submission)) handOver(call.db, submission, work);
  addActivity(call.db, submission, {
    type: 'sent_notification',
    notificationType: 'received',
    text: receivedText,
  });
}

/** The magazine gets a work, and its team hears of it. A call for exclusive works holds it. */
export function handOver(db: Db, submission: StoredSubmission, work: StoredWork) {
  const { ownerId, exclusivityRequired } = getCallOf(db, submission);
  const { id, submitterId } = submission;
  const isHeld = work.editRights.some((right) => isLockOf(id, right));
  if (exclusivityRequired && !isHeld) {
    const lock = { id, profileId: ownerId, overrideCredits: true };
    work.editRights.push({ ...lock, contentType: 'submission', contentTypeId: id });
  }
  tellTeam(db, work, getParty(db, submitterId));
}

/** The works say so from now on, wherever they are shown. */
function declareCopyright(submission: StoredSubmission) {
  const credits = getStandingWorks(submission).flatMap((work) => work.credits);
  for (const credit of credits) {
    if (isStanding(credit) && credit.profileId === submission.submitterId) credit.copyrightHolder = true;
  }
}

/** The magazine lets go of the works. */
export function releaseWorks(submission: StoredSubmission) {
  for (const { work } of submission.entries) releaseWork(submission, work);
}

export function releaseWork({ id }: StoredSubmission, { editRights }: StoredWork) {
  const index = editRights.findIndex((right) => isLockOf(id, right));
  if (index >= 0) editRights.splice(index, 1);
}

const isLockOf = (submissionId: number, { contentType, contentTypeId }: StoredEditRight) =>
  contentType === 'submission' && contentTypeId === submissionId;

export const getOption = (db: Db, submission: StoredSubmission): PricingOption | null =>
  getCallOf(db, submission).pricingOptions?.find(({ id }) => id === submission.pricingOptionId) ?? null;

/** What is still to be paid, as a text of dollars; "0.00" for nothing. */
export function getAmountDue(db: Db, submission: StoredSubmission): string {
  const option = getOption(db, submission);
  const price = submission.isProOption ? option?.proPrice : option?.price;
  return submission.paid ? '0.00' : Number(price ?? 0).toFixed(2);
}
