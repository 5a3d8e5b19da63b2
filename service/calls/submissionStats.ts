import type { PublisherSubmissionStats } from '@/features/calls/publisherSubmissionStats';

import type { Db } from '../db';
import type { Member } from '../profile/members';
import { random } from '../random';
import { submissions } from '../submissions/submissions';
import { calls } from './calls';

const UNKNOWN = -1;
const DECIDED = ['accepted', 'published', 'rejected'];

/** How a magazine deals with submissions. The ones that many want to be in accept few, and what is new has no past. */
export function getSubmissionStats(
  db: Db,
  magazine: Member,
  callId: number | null,
): PublisherSubmissionStats {
  const r = random('submission stats', magazine.id);
  const isWanted = magazine.profile.profileLevel !== 'basic';
  const acceptPercent = r.whole(isWanted ? 8 : 30, isWanted ? 32 : 75);
  const volume = Number(r.between(isWanted ? 0.6 : 0.05, isWanted ? 1 : 0.6).toFixed(2));
  const call = callId === null ? null : db.get(calls).byId(callId);
  const ofOldCall = callId === null ? UNKNOWN : acceptPercent + random('call stats', callId).whole(-6, 10);
  const isNew = (magazine.detail.joinDate ?? 0) >= db.startedAt;
  return {
    categoryAcceptPercent:
      call && (call.publishedDate ?? Infinity) >= db.startedAt ? countAccepted(db, call.id) : ofOldCall,
    publisherAcceptPercent: isNew ? UNKNOWN : acceptPercent,
    submissionVolumePercentileRank: isNew ? 0 : volume,
  };
}

function countAccepted(db: Db, callId: number): number {
  const decided = db
    .get(submissions)
    .all.filter((one) => one.callId === callId && DECIDED.includes(one.status));
  const accepted = decided.filter(({ status }) => status !== 'rejected').length;
  return decided.length > 0 ? Math.round((100 * accepted) / decided.length) : UNKNOWN;
}
