import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { parseOnboardingParams } from '@/features/auth/onboarding/onboardingSteps';
import { useHandleNextOnboardingStep } from '@/features/auth/onboarding/useHandleNextOnboardingStep';
import { getStartRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { onBackPress } from '@/platform/backButton';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { StartStepContent } from '@/ui/steps/StartStepContent';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { NotificationsPrompt } from './NotificationsPrompt';

/** The first question to whoever has just logged in. Only an answer leads on. */
export function NotificationsPromptScreen() {
  const onboardingParams = parseOnboardingParams(useRouteParams());
  const { source, method } = onboardingParams;
  const session = useSession();
  const router = useRouter();
  const handleNextStep = useHandleNextOnboardingStep();
  useTrackPageView({
    title: t('notifications'),
    contentGroup: 'account',
    eventType: 'viewedNotificationsPromptPage',
    data: { source, method },
  });
  useEffect(() => onBackPress(router.isFocused), [router]);

  function goOn() {
    if (!isLoggedIn(session)) {
      router.navigate(getStartRoute({ source: 'badSession' }));
      return;
    }
    const updatedProfile = session.profile;
    void handleNextStep({ ...onboardingParams, currentStep: 'notificationsPrompt', updatedProfile });
  }

  return (
    <ScreenTheme navType="onboarding" type="dark">
      <ScrollView contentContainerStyle={styles.content} style={styles.screen}>
        <StartStepContent maxWidth={360}>
          <NotificationsPrompt onComplete={goOn} />
        </StartStepContent>
      </ScrollView>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  content: { flexGrow: 1 },
});
