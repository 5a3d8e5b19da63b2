import { useEffect, useEffectEvent } from 'react';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { trackEvent } from '@/core/tracking/tracking';
import { useIsFocused } from '@/navigation/focus';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { readText } from '@/navigation/readParams';
import type { RouteParams } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';

import { DeleteInfoLoader } from './DeleteInfoLoader';
import {
  canCloseInstead,
  deleteSteps,
  type DeleteWizardInfo,
  getDeleteType,
  getNextDeleteStep,
  isDeleteStepNeeded,
} from './deleteRules';
import { ClosePublisherStep } from './steps/ClosePublisherStep';
import { ProfileDeleteFinalWarningStep } from './steps/ProfileDeleteFinalWarningStep';
import { ReasonStep } from './steps/ReasonStep';
import { RecentClaimedProfilesConfirmStep } from './steps/RecentClaimedProfilesConfirmStep';
import { SelectProfileStep } from './steps/SelectProfileStep';
import { SubmissionsConfirmStep } from './steps/SubmissionsConfirmStep';
import { useDeleteActions } from './useDeleteActions';

const leave = () => void navigateToPath('/my-profile');

/** Draws the step that the route names, and moves between them. */
export function DeleteRequestContent() {
  const session = useLoggedInSession();
  const router = useRouter();
  const params = useRouteParams();
  const { isBusy, submit, closePublication } = useDeleteActions();
  const step = deleteSteps.find((name) => name === params.step) ?? null;
  const reason = readText(params.reason);
  const named = readText(params.slug);
  const slug = getDeleteType(session, named) ? named : null;

  const isUnderWay = slug !== null && step !== null;
  const begin = useEffectEvent(() => {
    if (isUnderWay || !router.isFocused()) return;
    const isOnTeam = Boolean(session.detail.managedReps?.length);
    router.replaceParams(
      isOnTeam ? { slug: null, step: 'selectProfile' } : { slug: session.profile.slug, step: 'reason' },
    );
  });
  // Also when a business goes while the member looks at it.
  useEffect(() => begin(), [isUnderWay]);
  const track = useEffectEvent(() => {
    if (step) void trackEvent(session, { type: 'viewedDeleteRequestFlowStep', data: { step } });
  });
  useEffect(() => track(), [step]);

  const moveTo = (next: RouteParams) =>
    router.navigate({ routeName: 'request-delete', params: { ...params, ...next } });

  if (step === 'selectProfile') {
    return (
      <SelectProfileStep
        onChoose={(profile, deleteType) => {
          void trackEvent(session, { type: 'deleteRequestSelectedProfile', data: { deleteType } });
          const isClosable = deleteType === 'orgDelete' && canCloseInstead(profile);
          moveTo({ slug: profile.slug, step: isClosable ? 'close-publication' : 'reason' });
        }}
        session={session}
      />
    );
  }
  if (!slug || !step) return null;

  const drawStep = (wizard: DeleteWizardInfo) => {
    const next = getNextDeleteStep(step, wizard);
    if (!isDeleteStepNeeded(step, wizard))
      return <Skipped onSkip={() => router.replaceParams({ step: next })} />;
    const stepProps = { wizard, onContinue: () => moveTo({ step: next }), onLeave: leave };
    switch (step) {
      case 'close-publication':
        return <ClosePublisherStep {...stepProps} isBusy={isBusy} onClosePublication={closePublication} />;
      case 'reason':
        return <ReasonStep {...stepProps} onContinue={(chosen) => moveTo({ step: next, reason: chosen })} />;
      case 'submissions-confirm':
        return <SubmissionsConfirmStep {...stepProps} />;
      case 'recent-claimed-profiles':
        return <RecentClaimedProfilesConfirmStep {...stepProps} />;
      case 'final-warning':
        return (
          <ProfileDeleteFinalWarningStep
            isBusy={isBusy}
            onConfirm={(extraInfo) => void submit(wizard, { reason, extraInfo })}
            onLeave={leave}
            wizard={wizard}
          />
        );
    }
  };
  return (
    <DeleteInfoLoader key={slug} session={session} slug={slug} step={step}>
      {drawStep}
    </DeleteInfoLoader>
  );
}

/** A link leads to a step that this profile doesn't need, or needs no more. */
function Skipped({ onSkip }: { readonly onSkip: () => void }) {
  const isFocused = useIsFocused();
  const skip = useEffectEvent(onSkip);
  useEffect(() => {
    if (isFocused) skip();
  }, [isFocused]);
  return null;
}
