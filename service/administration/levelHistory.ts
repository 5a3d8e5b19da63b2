import type { LevelChange } from '@/admin/profiles/info/adminModeProfileInfo';
import { ApprovedLevel, PendingLevel, SubmittedLevel, UnclaimedLevel } from '@/core/vocabulary/enums';

import type { Db } from '../db';
import { changeProfile } from '../profile/changeMember';
import { type Member, members } from '../profile/members';
import { getTeam } from './team';

const DAY = 86_400_000;

/** How profiles came to their levels, the newest step first. */
export class LevelHistory {
  private readonly byMember = new Map<number, readonly LevelChange[]>();

  constructor(private readonly db: Db) {}

  of(member: Member): readonly LevelChange[] {
    return this.byMember.get(member.id) ?? createLevelHistory(this.db, member);
  }

  /** Moves a profile to another level, and writes down who did it. */
  move(member: Member, securityLevel: number, { id: updatedByProfileId, profile }: Member) {
    if (member.profile.securityLevel === securityLevel) return;
    const old = this.of(member);
    const { fullName: updatedBy } = profile;
    const step = {
      id: (old[0]?.id ?? member.id * 10) + 1,
      securityLevel,
      reason: securityLevel >= ApprovedLevel ? `approved by ${updatedBy}` : null,
      updatedBy,
      updatedByProfileId,
      dateCreated: Date.now(),
    };
    this.byMember.set(member.id, [step, ...old]);
    changeProfile(member, { securityLevel });
  }
}

export const levelHistory = (db: Db) => new LevelHistory(db);

function createLevelHistory(db: Db, { id, profile, admin, detail }: Member): LevelChange[] {
  const { securityLevel } = profile;
  if (securityLevel === UnclaimedLevel) return [];
  const [reviewer] = getTeam(db);
  const joined = detail.joinDate ?? admin.dateCreated;
  const isOwnStep = securityLevel === PendingLevel;
  const steps = [PendingLevel, SubmittedLevel, securityLevel].filter(
    (level, index, all) => level <= Math.max(securityLevel, PendingLevel) && all.indexOf(level) === index,
  );
  return steps
    .map((level, index) => {
      const isDecision = index === steps.length - 1 && !isOwnStep;
      const author = isDecision && reviewer ? reviewer : db.get(members).byId(id);
      const name = author?.profile.fullName ?? '';
      return {
        id: id * 10 + index,
        securityLevel: level,
        reason: isDecision && level >= ApprovedLevel ? `approved by ${name}` : null,
        updatedBy: name,
        updatedByProfileId: author?.id ?? id,
        dateCreated: joined + index * DAY,
      };
    })
    .reverse();
}
