import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import type { LoggedInSession } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { reportError } from '@/core/tracking/reportError';
import { SubmittedLevel } from '@/core/vocabulary/enums';

import { canOrgBeSubmittedForReview } from './canOrgBeSubmittedForReview';
import { submitProfileForReview } from './profileEditApi';
import { trackReviewSubmission } from './useAutomaticReviewSubmission';
import { useOrgBusinessInfo } from './useOrgBusinessInfo';

/**
 * Puts a new organisation into the review queue as soon as it has all that our staff need, at most once. Says whether it
 * is there; null until that is clear.
 */
export function useBusinessReview(
  orgAccount: LoggedInSession,
  refreshOrgAccount: () => Promise<unknown>,
): boolean | null {
  const { profile } = orgAccount;
  const apiClient = useApiClient();
  const session = useSession();
  const { submitted: hasBusinessInfo } = useOrgBusinessInfo(profile);
  const [isRefreshed, setIsRefreshed] = useState(false);
  const [isSubmitted, setIsSubmitted] = useState<boolean | null>(null);
  const hasStartedRef = useRef(false);
  const hasTriedRef = useRef(false);

  const refreshOnce = useEffectEvent(() => {
    if (hasStartedRef.current) return;
    hasStartedRef.current = true;
    void refreshOrgAccount()
      .catch(reportError)
      .finally(() => setIsRefreshed(true));
  });
  useEffect(() => refreshOnce(), []);

  const isInReview = profile.securityLevel >= SubmittedLevel;
  const isKnown = isRefreshed && hasBusinessInfo !== null;
  const isReady = isKnown && !isInReview && canOrgBeSubmittedForReview(orgAccount, hasBusinessInfo);
  const submitOnce = useEffectEvent(() => {
    if (hasTriedRef.current) return;
    hasTriedRef.current = true;
    submitProfileForReview(apiClient, { slug: profile.slug }).then(
      () => {
        setIsSubmitted(true);
        trackReviewSubmission(session, profile, 'reviewStep');
        refreshOrgAccount().catch(reportError);
      },
      (error: unknown) => {
        reportError(error);
        setIsSubmitted(false);
      },
    );
  });
  useEffect(() => {
    if (isReady) submitOnce();
  }, [isReady]);

  if (isInReview) return true;
  if (!isKnown) return null;
  return isReady ? isSubmitted : (isSubmitted ?? false);
}
