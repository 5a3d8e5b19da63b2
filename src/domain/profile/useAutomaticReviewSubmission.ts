import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import type { Session } from '@/core/session/session';
import { useLoggedInSession, useSessionContext } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { isPhotographyBusiness } from '@/domain/specialties/specialties';
import { tellFailure } from '@/ui/dialogs/tellFailure';

import { isRep } from './permissions';
import type { Profile } from './profile';
import { submitProfileForReview } from './profileEditApi';

interface SubmissionParams {
  readonly orgProfile: Profile;
  /** Everything is done, and nobody looks at it yet. */
  readonly isReady: boolean;
  readonly onRefresh?: () => unknown;
}

/** Puts a finished organisation into the review queue, once in the caller's life. True while that runs. */
export function useAutomaticReviewSubmission({ orgProfile, isReady, onRefresh }: SubmissionParams): boolean {
  const apiClient = useApiClient();
  const session = useLoggedInSession();
  const { refreshSession } = useSessionContext();
  const [isOver, setIsOver] = useState(false);
  const hasTriedRef = useRef(false);

  const submit = async () => {
    await submitProfileForReview(apiClient, { slug: orgProfile.slug });
    trackReviewSubmission(session, orgProfile, 'checklist');
    await onRefresh?.();
    void refreshSession();
  };
  const tryOnce = useEffectEvent(() => {
    if (hasTriedRef.current) return;
    hasTriedRef.current = true;
    if (!isRep(session, orgProfile)) {
      console.log('Skipping auto-submit for non-rep');
      return;
    }
    submit()
      .catch((error: unknown) => tellFailure(error, t('unableToSubmitBusiness')))
      .finally(() => setIsOver(true));
  });

  useEffect(() => {
    if (isReady) tryOnce();
  }, [isReady]);
  return isReady && !isOver && isRep(session, orgProfile);
}

export function trackReviewSubmission(
  session: Session,
  { slug, organizationAccountType, defaultSpecialtyName }: Profile,
  submittedVia: 'checklist' | 'reviewStep',
) {
  const accountType = organizationAccountType ?? 'business';
  const adjustedAccountType = isPhotographyBusiness(accountType, defaultSpecialtyName)
    ? 'photographyBusiness'
    : accountType;
  const data = { slug, submittedVia, accountType, adjustedAccountType };
  void trackEvent(session, { type: 'submittedBusinessForReview', data });
}
