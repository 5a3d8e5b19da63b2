import { useState } from 'react';

import { t } from '@/core/texts/translations';
import type { Invite } from '@/features/network/invite';
import type { Submission } from '@/features/submit/submission';
import type { AggregatedCredit } from '@/features/work/workCredits';

import { getVerifiedAndUnverifiedCredits } from '../getSubmisssionCredits';
import { SubmissionTeamUnverifiedCredits } from '../team/SubmissionTeamUnverifiedCredits';

interface VerifyCreditsActionProps {
  readonly submission: Submission;
  readonly aggCredits: readonly AggregatedCredit[];
  readonly teamInvite: Invite;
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
