import type { PricingOption } from '@/features/calls/pricingOption';

import { isOpen } from '../calls/showCall';
import type { Db } from '../db';
import { Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { tellTeam } from '../work/tellTeam';
import { isStanding } from '../work/works';
import { addActivity } from './submissionNews';
import { getCallOf, getStandingWorks, type StoredSubmission } from './submissions';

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

  const { ownerId, exclusivityRequired, receivedText } = getCallOf(call.db, submission);
  submission.status = 'submitted';
  submission.statusDate = submission.dateSubmitted = Date.now();
  if (exclusivityRequired) {
    const lock = { id: submission.id, profileId: ownerId, overrideCredits: true };
    for (const { editRights } of getStandingWorks(submission)) {
      editRights.push({ ...lock, contentType: 'submission', contentTypeId: submission.id });
    }
  }
  if (call.body.copyrightHolder === true) declareCopyright(submission);
  for (const work of getStandingWorks(submission)) tellTeam(call.db, work, call.member);
  addActivity(call.db, submission, {
    type: 'sent_notification',
    notificationType: 'received',
    text: receivedText,
  });
}

/** The works say so from now on, wherever they are shown. */
function declareCopyright(submission: StoredSubmission) {
  const credits = getStandingWorks(submission).flatMap((work) => work.credits);
  for (const credit of credits) {
    if (isStanding(credit) && credit.profileId === submission.submitterId) credit.copyrightHolder = true;
  }
}

/** The magazine lets go of the works. */
export function releaseWorks({ id, entries }: StoredSubmission) {
  for (const { editRights } of entries.map(({ work }) => work)) {
    const index = editRights.findIndex(
      ({ contentType, contentTypeId }) => contentType === 'submission' && contentTypeId === id,
    );
    if (index >= 0) editRights.splice(index, 1);
  }
}

export const getOption = (db: Db, submission: StoredSubmission): PricingOption | null =>
  getCallOf(db, submission).pricingOptions?.find(({ id }) => id === submission.pricingOptionId) ?? null;

/** What is still to be paid, as a text of dollars; "0.00" for nothing. */
export function getAmountDue(db: Db, submission: StoredSubmission): string {
  const option = getOption(db, submission);
  const price = submission.isProOption ? option?.proPrice : option?.price;
  return submission.paid ? '0.00' : Number(price ?? 0).toFixed(2);
}
