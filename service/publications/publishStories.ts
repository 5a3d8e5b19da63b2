import { notify } from '../notifications/notify';
import type { Member } from '../profile/members';
import type { Call } from '../server/call';
import { createTearSheet } from '../submissions/createSubmissions';
import { releaseWorks } from '../submissions/sendSubmission';
import { addActivity } from '../submissions/submissionNews';
import { getParty, submissions } from '../submissions/submissions';
import { createNewCredit } from '../work/createNewCredit';
import { showToAll } from '../work/tellTeam';
import { isStanding, type StoredWork, works } from '../work/works';
import type { StoredEditorial, StoredPublication } from './publications';

/** The stories of an issue that is out: everybody sees them, and the people in them hear of it. */
export function publishStories(call: Call, issue: StoredPublication, stories: readonly StoredEditorial[]) {
  const magazine = getParty(call.db, issue.ownerId);
  for (const story of stories) {
    printSubmission(call, issue, story);
    for (const work of story.works) {
      if (!work.credits.some((credit) => isStanding(credit) && credit.profileId === magazine.id)) {
        work.credits.push(createNewCredit(work, magazine));
      }
      if (call.body.makePublic !== false) showToAll(call.db, work, magazine);
    }
    if (call.body.sendNotifications === true) tellPeople(call, magazine, story.works);
  }
  call.db.get(works).creditsChanged();
}

function printSubmission({ db }: Call, issue: StoredPublication, { submissionId, title }: StoredEditorial) {
  const submission = db.get(submissions).get(submissionId);
  if (submission?.status !== 'accepted') return;
  releaseWorks(submission);
  submission.status = 'published';
  submission.statusDate = Date.now();
  submission.tearSheets.push(createTearSheet(db.get(submissions).createPartId(), title, Date.now()));
  addActivity(db, submission, { type: 'add_message', text: `${issue.title} is out, and you are in it!` });
}

/** Each of them once, with the first photo that they are in. */
function tellPeople({ db }: Call, magazine: Member, printed: readonly StoredWork[]) {
  const firstWorks = new Map<number, StoredWork>();
  for (const work of printed) {
    for (const { profileId } of work.credits.filter(isStanding)) {
      if (!firstWorks.has(profileId)) firstWorks.set(profileId, work);
    }
  }
  for (const [profileId, { id, slug }] of firstWorks) {
    notify(db, getParty(db, profileId), {
      type: 'upload',
      from: magazine,
      text: 'published your photo.',
      path: `/works/${slug}`,
      workId: id,
    });
  }
}
