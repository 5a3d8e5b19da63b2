import { useState } from 'react';

import { isLoggedIn, type LoggedInSession } from '@/core/session/session';
import { useSessionRef } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { trackEvent } from '@/core/tracking/tracking';
import { parseOnboardingParams } from '@/features/auth/onboarding/onboardingSteps';
import { useHandleNextOnboardingStep } from '@/features/auth/onboarding/useHandleNextOnboardingStep';
import { normalizeLoginTargetPath } from '@/member/login/loginTarget';
import { useRefocused } from '@/navigation/focus';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { useRouteParams } from '@/navigation/useRouteParams';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';

import { readDupeListParams } from './dupeListParams';

interface DupeListEnd {
  readonly viewerSession: LoggedInSession;
  readonly isSignup: boolean;
  readonly dupeCount: number;
  readonly selectedCount: number;
}

/** The ways out of the wizard: a new member goes on with the next questions, everybody else to a page of the app. */
export function useDupeListEnd({ viewerSession, isSignup, dupeCount, selectedCount }: DupeListEnd) {
  const routeParams = useRouteParams();
  const { step, target } = readDupeListParams(routeParams);
  const sessionRef = useSessionRef();
  const handleNextStep = useHandleNextOnboardingStep();
  const [navigating, setNavigating] = useState(false);
  useRefocused(() => setNavigating(false));
  const counts = { dupes: dupeCount, selectedDupes: selectedCount };

  function goOn(isSkip: boolean) {
    setNavigating(true);
    if (isSignup) {
      const { current } = sessionRef; // a merge may have led into another account
      void handleNextStep({
        ...parseOnboardingParams(routeParams),
        currentStep: 'checkDupes',
        updatedProfile: isLoggedIn(current) ? current.profile : viewerSession.profile,
      });
    } else navigateToPath(isSkip && target ? normalizeLoginTargetPath(target) : '/my-profile');
  }

  function complete() {
    void trackEvent(viewerSession, { type: 'completedProfileDupeWizard', data: counts });
    goOn(false);
  }

  function leave({ isError }: { readonly isError: boolean }) {
    goOn(true);
    const data = { ...counts, step, isSignup, isError };
    void trackEvent(viewerSession, { type: 'canceledProfileDupeWizard', data });
  }

  /** Whoever has chosen profiles already is asked first. */
  async function skip() {
    const isSure =
      selectedCount === 0 ||
      (await showConfirmDialog({
        message: t('skipClaimConfirmationMessage'),
        confirmLabel: t(isSignup ? 'skipClaim' : 'cancelClaim'),
        cancelLabel: t('backToClaim'),
      }).catch((error: unknown) => {
        reportError(error);
        return true;
      }));
    if (isSure) leave({ isError: false });
  }

  return {
    navigating,
    complete,
    skip: () => void skip(),
    leaveAfterError: () => leave({ isError: true }),
  };
}
