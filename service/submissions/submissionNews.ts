import type { Db } from '../db';
import { channels } from '../notifications/channels';
import { tellOwnSide } from '../notifications/notify';
import { reps } from '../profile/reps';
import type { Call } from '../server/call';
import { getCallOf, getParty, type StoredActivity, type StoredSubmission, submissions } from './submissions';

type News = Pick<StoredActivity, 'type' | 'text' | 'notificationType'>;

/** Adds something to what happened to a submission; its submitter's apps hear at once of what others did. */
export function addActivity(
  db: Db,
  submission: StoredSubmission,
  news: News & Partial<Pick<StoredActivity, 'profileId' | 'createdById'>>,
): StoredActivity {
  const { ownerId } = getCallOf(db, submission);
  const id = db.get(submissions).createPartId();
  const item = { id, dateCreated: Date.now(), profileId: ownerId, ...news };
  submission.activity.push(item);
  const { submitterId } = submission;
  const isOwn = item.profileId === submitterId || db.get(reps).isOwn(item.profileId, submitterId);
  if (isOwn) submission.lastSeen = item.dateCreated;
  else {
    submission.archivedDate = null; // what is new has to be found
    tellSubmitter(db, submission, item);
  }
  return item;
}

/** Who submits for a business sees what the others there write. */
export function tellColleagues(call: Call, submission: StoredSubmission) {
  tellOwnSide(call, getParty(call.db, submission.submitterId), describe(call.db, submission));
}

/** By which an app knows the submission. */
const describe = (db: Db, { id, submitterId }: StoredSubmission) => ({
  notificationType: 'submission',
  submissionId: id,
  path: `/submission?slug=${getParty(db, submitterId).profile.slug}&submissionId=${id}`,
});

function tellSubmitter(db: Db, submission: StoredSubmission, item: StoredActivity) {
  const { submitterId } = submission;
  const { profileId, text, dateCreated } = item;
  const { profile: fromProfile } = getParty(db, profileId);
  const readers = db.get(reps).of(submitterId);
  for (const { memberId: reader } of [{ memberId: submitterId }, ...readers]) {
    db.get(channels).send(reader, {
      title: fromProfile.fullName,
      subtitle: null,
      body: text,
      data: { ...describe(db, submission), toProfileId: submitterId, fromProfile, dateCreated },
    });
  }
}
