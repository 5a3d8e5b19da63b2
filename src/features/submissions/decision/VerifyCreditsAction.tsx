import { useState } from 'react';

import { t } from '@/core/texts/translations';
import type { Submission } from '@/domain/submissions/submission';
import type { TeamInvite } from '@/domain/submissions/useSubmissionTeamInviteFetcher';
import type { AggregatedCredit } from '@/domain/works/workCredits';

import { getVerifiedAndUnverifiedCredits } from '../getSubmisssionCredits';
import { SubmissionTeamUnverifiedCredits } from '../team/SubmissionTeamUnverifiedCredits';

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
