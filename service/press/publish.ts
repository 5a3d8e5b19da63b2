import type { Db } from '../db';
import { members } from '../profile/members';
import { random } from '../random';
import { createNewCredit } from '../work/createNewCredit';
import type { StoredWork } from '../work/works';

const MONTH = 30 * 86_400_000;
const WORKS_EACH = 2;

/** Small magazines, and our yearbook, printed works that are a few months old. */
export function publishInPress(db: Db, all: readonly StoredWork[]) {
  const known = db.get(members);
  const ids = new Set(known.publishers.map(({ id }) => id));
  const small = known.publishers.filter((one) => one.profile.slug === 'pelgra' || known.press.includes(one));
  const free = all.filter(
    ({ credits, isPrivate, deletedDate, dateCreated }) =>
      !isPrivate &&
      !deletedDate &&
      dateCreated < db.startedAt - 2 * MONTH &&
      !credits.some(({ profileId }) => ids.has(profileId)),
  );
  const chosen = random('published').some(free, small.length * WORKS_EACH);
  for (const [index, work] of chosen.entries()) {
    const magazine = small[index % small.length]!;
    work.credits.push(createNewCredit(work, magazine, { dateCreated: work.dateCreated + MONTH }));
  }
}
