import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { LoggedInSession } from '@/core/session/session';
import { trackEvent } from '@/core/tracking/tracking';
import { useIsFocused } from '@/navigation/focus';
import { useRouter } from '@/navigation/router';
import { StepLoading } from '@/ui/steps/StepLoading';

import { type AddBusinessStep, needsOrganisation } from './addBusinessSteps';
import { BusinessQuestionStep } from './BusinessQuestionStep';
import { BusinessSetupStep } from './BusinessSetupStep';
import { useAddBusinessAnswers } from './useAddBusinessAnswers';
import { useAddBusinessWay } from './useAddBusinessWay';
import { type NewBusiness, useNewBusiness } from './useNewBusiness';

interface AddBusinessStepViewProps {
  readonly session: LoggedInSession;
  readonly step: AddBusinessStep;
}

export function AddBusinessStepView({ session, step }: AddBusinessStepViewProps) {
  const business = useNewBusiness(session);
  const way = useAddBusinessWay(session, step, business);
  const answers = useAddBusinessAnswers(session, business, way);
  const { draft, slug, account, error, isSignup } = business;
  const isPreset = usePresetType(business, answers.keepAccountType);
  useStartWithoutOrganisation(step, business);

  const trackView = useEffectEvent(() => {
    void trackEvent(session, { type: 'viewedAddBusinessStep', data: { step, isSignup } });
  });
  useEffect(() => trackView(), [step, isSignup]);

  if (error || !draft.isLoaded || isPreset || (!account && (slug || needsOrganisation(step)))) {
    return <StepLoading error={error} refresh={business.refresh} />;
  }
  const props = { session, step, business, way, answers };
  return account && needsOrganisation(step) ? (
    <BusinessSetupStep {...props} account={account} />
  ) : (
    <BusinessQuestionStep {...props} />
  );
}

export interface AddBusinessStepProps extends AddBusinessStepViewProps {
  readonly business: NewBusiness;
  readonly way: ReturnType<typeof useAddBusinessWay>;
  readonly answers: ReturnType<typeof useAddBusinessAnswers>;
}

/** Links may say what kind of business it is: the first question is answered then. True until it is kept. */
function usePresetType(
  { draft, slug, account, refresh, askedType: type }: NewBusiness,
  keep: ReturnType<typeof useAddBusinessAnswers>['keepAccountType'],
): boolean {
  const router = useRouter();
  const [isChecked, setIsChecked] = useState(false);
  const hasBegunRef = useRef(false);

  /** The last business may have been deleted since it was added: then this is about another one. */
  const check = useEffectEvent(() => {
    const checking = slug ? refresh() : Promise.resolve();
    void checking.then(() => setIsChecked(true));
  });
  const begin = useEffectEvent(async () => {
    if (!type || hasBegunRef.current) return;
    hasBegunRef.current = true;
    const step = type === 'publisher' ? 'goals' : 'businessSpecialty';
    const isKept = await keep(type, null).then(
      () => true,
      (error: unknown) => console.log('Error setting temp data', error),
    );
    router.replaceParams({ orgType: null, accountType: null, ...(isKept && { step, slug }) });
  });
  const isFocused = useIsFocused();
  const isReady = type !== null && draft.isLoaded && isFocused;
  useEffect(() => {
    if (isReady) check();
  }, [isReady]);
  const isKnown = slug === null || account !== null; // it may be another kind of business, whose name is to stay
  useEffect(() => {
    if (isReady && isChecked && isKnown) void begin();
  }, [isReady, isChecked, isKnown]);
  return type !== null;
}

/** Nothing to complete yet: such a link begins at the beginning. */
function useStartWithoutOrganisation(step: AddBusinessStep, { draft, slug }: NewBusiness) {
  const router = useRouter();
  const isFocused = useIsFocused();
  const isLost = needsOrganisation(step) && draft.isLoaded && !slug && isFocused;
  useEffect(() => {
    if (isLost) router.replaceParams({ step: 'start', slug: null, substep: null });
  }, [isLost, router]);
}
