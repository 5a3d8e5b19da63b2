import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { useFetcher } from '@/core/requests/useFetcher';
import { getManagedOrgBySlug } from '@/core/session/managedProfiles';
import type { LoggedInSession } from '@/core/session/session';
import { useSessionContext } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { isDigitalVideoShotType } from '@/domain/measurements/modelDigitals';
import { fetchProfileAccount } from '@/domain/profile/profileApi';
import { submitProfileForReview } from '@/domain/profile/profileEditApi';
import type { PostedWorks } from '@/features/add-work/add/usePostPortfolioWork';
import { parseOnboardingParams } from '@/features/auth/onboarding/onboardingSteps';
import { useHandleNextOnboardingStep } from '@/features/auth/onboarding/useHandleNextOnboardingStep';
import { normalizeLoginTargetPath } from '@/member/login/loginTarget';
import { useMemberSession } from '@/member/login/useMemberSession';
import { useRefocused } from '@/navigation/focus';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { readText } from '@/navigation/readParams';
import type { RouteName } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';
import { useRoute, useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { NiceError } from '@/ui/loading/NiceError';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { WaitingStep } from '@/ui/steps/WaitingStep';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { AddWorkWizard } from './AddWorkWizard';

/** Asks a new member, or a new business, for the first photos. */
export function StartAddWorkScreen() {
  const { source, target } = parseOnboardingParams(useRouteParams());
  useTrackPageView({ title: 'Add photos', contentGroup: 'account', eventType: 'viewedStartAddWork' });
  const session = useMemberSession({ source, target });

  if (!session) return null;
  return (
    <ScreenTheme navType="onboarding" type="dark">
      <AddWorkStepForMember session={session} />
    </ScreenTheme>
  );
}

function AddWorkStepForMember({ session }: { readonly session: LoggedInSession }) {
  const params = useRouteParams();
  const { orgSlug } = parseOnboardingParams(params);
  const { name: routeName } = useRoute();
  const router = useRouter();
  const [visit, setVisit] = useState(0);
  const { isLeaving, goOn } = useEndOfStep(session);
  useRefocused(() => setVisit(visit + 1));

  const managedOrg = orgSlug ? getManagedOrgBySlug(session, orgSlug) : null;
  const { req, refresh } = useFetcher(
    fetchProfileAccount,
    { slug: orgSlug ?? '' },
    { enabled: orgSlug !== null && managedOrg === null },
  );
  const org = managedOrg ?? (orgSlug ? (req.data?.profile ?? null) : null);

  if (orgSlug && !org) {
    if (!req.error) return <WaitingStep canGoBack />;
    return (
      <StartStepLayout
        buttons={
          <ContinueButton
            label={t('retry')}
            loading={req.loading}
            onPress={() => void refresh()}
            onSkip={goOn}
            skipDisabled={isLeaving}
          />
        }
        canGoBack
      >
        <NiceError colors={darkColors} error={req.error} />
      </StartStepLayout>
    );
  }

  const finish = ({ workCount, profilesCredited }: PostedWorks) => {
    const { publicWorkCount } = session.detail;
    const data = { photosAdded: workCount, publicWorkCount, profilesCredited, error: null };
    void trackEvent(session, { type: 'finishedAddPhotosStep', data });
    goOn();
  };
  return (
    <AddWorkWizard
      forProfileSlug={org?.slug ?? session.profile.slug}
      navigating={isLeaving}
      onContinue={goOn}
      onPostComplete={finish}
      onSkip={() =>
        router.navigate({ routeName: routeName as RouteName, params: { ...params, step: 'skipped' } })
      }
      org={org}
      renderKey={visit}
      skipped={readText(params.step) === 'skipped'}
      source="signupAddWork"
      viewerSession={session}
    />
  );
}

/** Ends the step, once: for the next one, or for where the member came from. */
function useEndOfStep(session: LoggedInSession) {
  const params = useRouteParams();
  const apiClient = useApiClient();
  const { refreshSession } = useSessionContext();
  const handleNextStep = useHandleNextOnboardingStep();
  const [isLeaving, setIsLeaving] = useState(false);
  useRefocused(() => setIsLeaving(false));

  const goOn = async () => {
    const { profile, detail } = session;
    setIsLeaving(true);
    // Pictures of a model are enough for the review.
    if (detail.digitals?.some(({ shotType }) => !isDigitalVideoShotType(shotType))) {
      await submitProfileForReview(apiClient, { slug: profile.slug }).catch((error: unknown) =>
        console.log('Error submitting profile for review', error),
      );
    }
    void refreshSession();

    const destPath = readText(params.destPath);
    if (destPath) {
      navigateToPath(normalizeLoginTargetPath(destPath));
      return;
    }
    const { source, target, method, orgSlug } = parseOnboardingParams(params);
    await handleNextStep({
      currentStep: 'addWork',
      updatedProfile: profile,
      source,
      target,
      method,
      orgSlug,
    });
  };
  return { isLeaving, goOn: () => void goOn() };
}
