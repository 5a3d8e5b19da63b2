import { useState } from 'react';

import { t } from '@/core/texts/translations';
import type { Submission } from '@/features/submit/submission';
import type { AggregatedCredit } from '@/features/work/workCredits';

import { getVerifiedAndUnverifiedCredits } from '../getSubmisssionCredits';
import { SubmissionTeamUnverifiedCredits } from '../team/SubmissionTeamUnverifiedCredits';
import type { TeamInvite } from '../useSubmissionTeamInviteFetcher';

interface VerifyCreditsActionProps {
  readonly submission: Submission;
  readonly aggCredits: readonly AggregatedCredit[];
  readonly teamInvite: TeamInvite;
  readonly refreshInvite: () => void;
}

export function VerifyCreditsAction({ aggCredits, ...props }: VerifyCreditsActionProps) {
  const [{ unverifiedCredits }] = useState(() => getVerifiedAndUnverifiedCredits(aggCredits));
  return (
    <SubmissionTeamUnverifiedCredits
      {...props}
      title={t('submissionVerifyCreditsTitle')}
      unverifiedCredits={unverifiedCredits}
    />
  );
}
