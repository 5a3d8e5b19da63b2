import type { PublisherSubmissionStats } from '@/features/calls/publisherSubmissionStats';

import type { Member } from '../profile/members';
import { random } from '../random';

/** How a magazine deals with submissions. The ones that many want to be in accept few. */
export function getSubmissionStats(magazine: Member, callId: number | null): PublisherSubmissionStats {
  const r = random('submission stats', magazine.id);
  const isWanted = magazine.profile.profileLevel !== 'basic';
  const publisherAcceptPercent = r.whole(isWanted ? 8 : 30, isWanted ? 32 : 75);
  const submissionVolumePercentileRank = Number(
    r.between(isWanted ? 0.6 : 0.05, isWanted ? 1 : 0.6).toFixed(2),
  );
  const ofCall = callId === null ? -1 : publisherAcceptPercent + random('call stats', callId).whole(-6, 10);
  return {
    categoryAcceptPercent: ofCall,
    publisherAcceptPercent,
    submissionVolumePercentileRank,
  };
}
