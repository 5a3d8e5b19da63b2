import { useEffect, useRef } from 'react';

import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { type HiringFrequency, hiringFrequencies } from '@/core/vocabulary/enums';
import { useProfileAccountFetcher } from '@/domain/profile/useProfileAccountFetcher';
import { HiringPreferencesWizard } from '@/features/onboarding/hiring/HiringPreferencesWizard';
import {
  getStepAfterFrequency,
  type HiringPreferencesWizardStep,
  type HiringVersion,
  parseHiringPreferencesWizardStep,
} from '@/features/onboarding/hiring/hiringSteps';
import { useHiringPreferences } from '@/features/onboarding/hiring/useHiringPreferences';
import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import { readText } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { ScreenTheme } from '@/ui/theme/themes';

/** Asks a person, or an organisation, how they hire. Each question is a screen of its own. */
export function HiringPreferencesScreen() {
  const params = useRouteParams();
  const session = useLoggedInSession();
  const slug = readText(params.slug) ?? getDefaultOrgForRep(session.detail)?.slug ?? session.profile.slug;
  const step = parseHiringPreferencesWizardStep(params.step);
  const version = params.version === 'short' ? 'short' : 'long';
  const initialFrequency = hiringFrequencies.find((frequency) => frequency === params.initialFrequency);
  const fromPath = readText(params.fromPath);
  const router = useRouter();
  const { account, error, refresh } = useProfileAccountFetcher(session, slug, {
    revalidate: true,
    useViewer: true,
    defaultValueFromStore: true,
  });
  useSilenceInAppNotifications();

  function leave() {
    if (!fromPath || !navigateToPath(fromPath)) router.navigate({ routeName: 'root' });
  }

  return (
    <ScreenTheme navType="onboarding" type="dark">
      {account && !initialFrequency ? (
        <HiringPreferencesWizard
          account={account}
          onChangeStep={(nextStep) =>
            router.navigate({ routeName: 'hiring-preferences', params: { ...params, step: nextStep } })
          }
          onComplete={leave}
          step={step}
          version={version}
        />
      ) : (
        <StartStepLayout backFallbackRoute={{ routeName: 'root' }}>
          <LoadingContent req={{ data: account, error: account ? null : error, refresh }}>
            {(loaded) =>
              initialFrequency && (
                <FirstAnswer
                  account={loaded}
                  frequency={initialFrequency}
                  onSaved={(nextStep) => {
                    router.replaceParams({ initialFrequency: null, step: nextStep });
                    if (!nextStep) leave();
                  }}
                  version={version}
                />
              )
            }
          </LoadingContent>
        </StartStepLayout>
      )}
    </ScreenTheme>
  );
}

interface FirstAnswerProps {
  readonly account: LoggedInSession;
  readonly frequency: HiringFrequency;
  readonly version: HiringVersion;
  /** Gets the next question; null when there is none. */
  readonly onSaved: (nextStep: HiringPreferencesWizardStep | null) => void;
}

/** Keeps the answer that the member gave before this screen, and leads on to the next question. */
function FirstAnswer({ account, frequency, version, onSaved }: FirstAnswerProps) {
  const { save } = useHiringPreferences(account);
  const isSavedRef = useRef(false);

  useEffect(() => {
    if (isSavedRef.current) return;
    isSavedRef.current = true;
    save({ hiringFrequency: frequency });
    onSaved(getStepAfterFrequency(frequency, version));
  });
  return null;
}
