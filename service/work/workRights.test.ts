import { Db } from '../db';
import { members } from '../profile/members';
import { getStandingWorks, submissions } from '../submissions/submissions';
import { canEditWork, canSeeWork } from './workRights';
import { isStanding, type StoredWork, works } from './works';

const db = new Db();
const find = (test: (work: StoredWork) => boolean) => db.get(works).all.find(test)!;

/** A private work of Mirela's with a model on it, free or locked by a magazine. */
function getWork(isLocked: boolean): StoredWork {
  const work = find(
    ({ isPrivate, uploaderProfileId, credits, editRights }) =>
      isPrivate && uploaderProfileId === 1001 && credits.length > 2 && editRights.length > 0 === isLocked,
  );
  return { ...work, editRights: work.editRights.map((right) => ({ ...right, overrideCredits: true })) };
}

const getMember = (who: string, work: StoredWork) => {
  if (who === 'a visitor') return null;
  const credited = work.credits.find((credit) => isStanding(credit) && !credit.canEditWork);
  const id = who === 'somebody credited' ? credited!.profileId : work.uploaderProfileId;
  if (who === 'the uploader' || who === 'somebody credited') return db.get(members).byId(id);
  return db.get(members).bySlug(who);
};

test('whoever is credited in a draft sees what nobody else has seen yet: they are asked to check it', () => {
  const draft = db.get(submissions).all.find(({ status }) => status === 'unfinished')!;
  const [work] = getStandingWorks(draft) as [StoredWork];
  Object.assign(work, { isPrivate: true, isKept: true }); // as it is after its upload
  const credited = getMember('somebody credited', work);
  expect(canSeeWork(db, credited, work)).toBe(true);
  expect(canSeeWork(db, db.get(members).bySlug('imogencastlethorpe'), work)).toBe(false);
});

test.each([
  { who: 'a visitor', sees: false, edits: false, editsLocked: false },
  { who: 'imogencastlethorpe', sees: false, edits: false, editsLocked: false },
  { who: 'somebody credited', sees: true, edits: false, editsLocked: false },
  { who: 'the uploader', sees: true, edits: true, editsLocked: false },
  { who: 'joostmeridenhof', sees: true, edits: false, editsLocked: false }, // staff, below the reviewers
  { who: 'ilvatarrantine', sees: true, edits: true, editsLocked: true },
])('$who and a private work', ({ who, sees, edits, editsLocked }) => {
  const [free, locked] = [getWork(false), getWork(true)];
  const member = getMember(who, free);
  expect(canSeeWork(db, member, free)).toBe(sees);
  expect(!!member && canEditWork(db, member, free)).toBe(edits);
  expect(!!member && canEditWork(db, getMember(who, locked)!, locked)).toBe(editsLocked);
});
