import type { ProfileChangeLog } from '@/admin/profiles/change-log/profileChangeLog';

import type { Db } from '../db';
import { compare } from '../jobs/changes';
import type { Member } from '../profile/members';
import { describeProfile } from '../profile/watchProfile';
import { random } from '../random';
import type { Call } from '../server/call';
import { getTeam } from './team';

const DAY = 86_400_000;

type ChangedValues = ProfileChangeLog['updatedValues'];

interface StoredChange extends Omit<ProfileChangeLog, 'editor'> {
  readonly editorId: number;
}

const OWN_CHANGES: readonly ChangedValues[] = [
  { tagline: { oldValue: null, newValue: 'Light, skin and long shadows' } },
  { privacyLevel: { oldValue: 'members_only', newValue: 'public' } },
  { defaultSpecialtyName: { oldValue: 'Photographer Assistant', newValue: 'Photographer' } },
  {
    bio: {
      oldValue: 'Fashion and portraits.',
      newValue: 'Fashion and portraits, on film where there is time for it. Based in two cities.',
    },
  },
];

const TEAM_CHANGES: readonly ChangedValues[] = [
  ...OWN_CHANGES,
  { businessName: { oldValue: 'Studio Nine', newValue: null }, notable: { oldValue: false, newValue: true } },
  { trustedCurator: { oldValue: false, newValue: true }, boost: { oldValue: 1, newValue: 1.2 } },
];

/** Who changed what on which profile. */
export class ChangeLog {
  private readonly byMember = new Map<number, StoredChange[]>();

  constructor(private readonly db: Db) {}

  /** The newest first. */
  of(member: Member): readonly StoredChange[] {
    let changes = this.byMember.get(member.id);
    if (!changes) this.byMember.set(member.id, (changes = createChanges(this.db, member)));
    return changes;
  }

  add(member: Member, editorId: number, updatedValues: ChangedValues) {
    const changes = this.of(member);
    const id = (changes[0]?.id ?? member.id * 1000) + 1;
    this.byMember.set(member.id, [{ id, editorId, dateCreated: Date.now(), updatedValues }, ...changes]);
  }
}

export const changeLog = (db: Db) => new ChangeLog(db);

/** Writes down what a request did to the profiles that it watched. */
export function logChanges({ db, watchedProfiles }: Call) {
  for (const [member, { editorId, before }] of watchedProfiles) {
    const changed = compare(before, describeProfile(db, member));
    if (Object.keys(changed).length > 0) db.get(changeLog).add(member, editorId, changed);
  }
}

function createChanges(db: Db, { id: memberId, detail }: Member): StoredChange[] {
  const chance = random('changes', memberId);
  const editors = [memberId, ...getTeam(db).map(({ id }) => id)];
  let dateCreated = db.startedAt;
  const changes = Array.from({ length: chance.whole(0, 45) }, (_, index) => {
    dateCreated -= chance.between(1, 20) * DAY;
    const editorId = chance.pick(editors);
    const updatedValues = chance.pick(editorId === memberId ? OWN_CHANGES : TEAM_CHANGES);
    return { id: memberId * 1000 + 100 - index, editorId, dateCreated, updatedValues };
  });
  return changes.filter((change) => change.dateCreated > (detail.joinDate ?? 0));
}
