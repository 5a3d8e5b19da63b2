import type { LevelChange } from '@/admin/profiles/info/adminModeProfileInfo';
import { ApprovedLevel, PendingLevel, SubmittedLevel, UnclaimedLevel } from '@/core/vocabulary/enums';

import type { Db } from '../db';
import { type Member, members } from '../profile/members';
import { getTeam } from './team';

const DAY = 86_400_000;

/** How a profile came to its level, the newest step first. */
export function createLevelHistory(db: Db, { id, profile, admin, detail }: Member): LevelChange[] {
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
