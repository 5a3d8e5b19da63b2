import type { Db } from '../db';
import { members } from '../profile/members';
import { isStanding, type StoredWork, works } from '../work/works';
import { getSubmissionId } from './submissionIds';

/** Works that one member sent to one magazine. */
export interface StoredSubmission {
  readonly id: number;
  /** Null where the submitter gave none. */
  readonly title: string | null;
  readonly submitterId: number;
  readonly magazineId: number;
  /** Until it is decided, its works are locked. */
  readonly isPending: boolean;
  readonly works: StoredWork[];
}

const MOST_WORKS = 12;
const TITLES = ['Salt', 'Before the Rain', 'Second Skin', null, 'Room 14', 'The Long Way Home', 'Low Tide'];

/** Submissions by id, read from the locks and the publication credits of the works. */
export function submissions(db: Db): ReadonlyMap<number, StoredSubmission> {
  const magazines = new Set(
    db
      .get(members)
      .all.filter(({ profile }) => profile.organizationAccountType === 'publisher')
      .map(({ id }) => id),
  );
  const found = new Map<number, StoredSubmission>();
  for (const work of db.get(works).all) {
    const submitterId = work.uploaderProfileId;
    const lock = work.editRights.find(({ contentType }) => contentType === 'submission');
    const credit = work.credits.find((one) => isStanding(one) && magazines.has(one.profileId));
    const magazineId = lock?.profileId ?? credit?.profileId;
    if (magazineId === undefined || magazineId === submitterId) continue;

    const id = getSubmissionId(submitterId, magazineId, !!lock);
    const title = TITLES[id % TITLES.length] ?? null;
    const submission = found.get(id) ?? { id, title, submitterId, magazineId, isPending: !!lock, works: [] };
    found.set(id, submission);
    if (submission.works.length < MOST_WORKS) submission.works.push(work);
  }
  return found;
}
