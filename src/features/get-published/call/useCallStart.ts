import { useEffect, useEffectEvent, useState } from 'react';

import { canMakeSubmissionPayments } from '@/core/settings/thisPlatform';
import { getCurrentTimezoneOffsetMinutes } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { doesCategoryHaveFreeOptions } from '@/domain/calls/callRules';
import type { PricingOption } from '@/domain/calls/pricingOption';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import { showPaidOptionNotAvailableWarning } from '@/domain/submissions/optionPrices';
import type { Submission } from '@/domain/submissions/submission';
import { useStartSubmission } from '@/features/calls/start/useStartSubmission';
import { useRouter } from '@/navigation/router';
import { tellFailure } from '@/ui/dialogs/tellFailure';

import type { CallSlugs } from './useCallPage';

export interface StartPress {
  readonly buttonUsed: 'top' | 'options' | 'footer';
  /** The way to submit that was chosen already. */
  readonly option?: PricingOption;
  readonly isProOption?: boolean;
}

interface CallToStart extends CallSlugs {
  readonly groupId: string | null;
  readonly org: Profile | null;
  /** Only the call's own record knows its prices. */
  readonly detailedCall: SubmissionCategory | null;
  readonly unfinishedSubmission: Submission | null;
  /** Until then a start might begin a second one. */
  readonly isUnfinishedSubmissionKnown: boolean;
  /** The page can't be shown. */
  readonly hasFailed: boolean;
  /** Reads all of it again. */
  readonly refresh: () => Promise<void>;
}

/** Starts a submission to a call, or goes on with the one that was begun. The caller draws `startDialogs`. */
export function useCallStart(page: CallToStart) {
  const { orgSlug, catSlug, groupId, org, detailedCall, unfinishedSubmission, hasFailed } = page;
  const { isFocused } = useRouter();
  const { startSubmission, startReq, modalContent } = useStartSubmission({
    orgSlug,
    catSlug,
    groupId,
    refreshCall: page.refresh,
  });
  const { error } = startReq;
  /** A press that was faster than the network, while it waits and once its time has come. */
  const [waitingPress, setWaitingPress] = useState<StartPress | null>(null);
  const [duePress, setDuePress] = useState<StartPress | null>(null);
  const isReady = detailedCall !== null && page.isUnfinishedSubmissionKnown;
  if (waitingPress && (isReady || hasFailed)) {
    setWaitingPress(null);
    if (isReady) setDuePress(waitingPress);
  }

  const startNow = ({ buttonUsed, option, isProOption }: StartPress) => {
    if (!org || !detailedCall) return;
    if (!doesCategoryHaveFreeOptions(detailedCall, true) && !canMakeSubmissionPayments()) {
      showPaidOptionNotAvailableWarning();
      return;
    }
    void startSubmission({
      orgId: org.id,
      orgSlug,
      catSlug,
      pricingOptionId: option?.id ?? null,
      isProOption: isProOption ?? false,
      tzOffset: getCurrentTimezoneOffsetMinutes(),
      buttonUsed,
      unfinishedSubmissionId: unfinishedSubmission?.id ?? null,
    });
  };
  const startDue = useEffectEvent((press: StartPress) => {
    // Who went on to something else meanwhile wants it no more.
    if (isFocused()) startNow(press);
  });
  useEffect(() => {
    if (duePress) startDue(duePress);
  }, [duePress]);

  useEffect(() => {
    if (!error) return;
    tellFailure(error, t('unableToStartSubmission'));
  }, [error]);

  const start = (press: StartPress) => {
    if (isReady) startNow(press);
    else if (org) setWaitingPress(press);
  };
  return { start, startLoading: startReq.loading || waitingPress !== null, startDialogs: modalContent };
}
