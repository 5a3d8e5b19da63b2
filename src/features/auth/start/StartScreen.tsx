import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSessionContext, useSessionRef } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { trackEvent } from '@/core/tracking/tracking';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { BadInviteContent } from '@/features/auth/invite/BadInviteContent';
import { StartInviteFlow } from '@/features/auth/invite/StartInviteFlow';
import { WelcomeBackForm } from '@/features/auth/login/email/WelcomeBackForm';
import { type BadLoginData, handleFailedThirdPartyLogin } from '@/features/auth/login/loginFailures';
import { StartLoginOrSignup } from '@/features/auth/login/StartLoginOrSignup';
import { useLoginComplete } from '@/features/auth/onboarding/useLoginComplete';
import type { OnLoggedIn } from '@/features/auth/providers/useThirdPartyLogin';
import { isInviteUnclaimed } from '@/features/network/inviteRules';
import { StartStepLayout } from '@/features/onboarding/steps/StartStepLayout';
import { useIsFocused } from '@/navigation/focus';
import type { RouteName, RouteParams } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';
import { useRoute, useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { NiceError } from '@/ui/theme/NiceError';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { readStartParams } from './readStartParams';
import { useLastLogin } from './useLastLogin';
import { useStartInvite } from './useStartInvite';

const HOME = { routeName: 'home' } as const;
const PANEL_LIFE_MS = 1000;
const SCREEN_CHANGE_MS = 400;

/** Where visitors begin to log in or sign up, whatever brought them. */
export function StartScreen() {
  const params = useRouteParams();
  const start = readStartParams(params);
  const { source, target, email, inviteToken, inviteStep, inviteRecipientProfileId, intent } = start;
  const routeName = useRoute().name as RouteName;
  const router = useRouter();
  const sessionRef = useSessionRef();
  const completeLogin = useLoginComplete();
  const lastLogin = useLastLogin();
  const inviteRequest = useStartInvite(inviteToken);
  const { invite, error } = inviteRequest;
  const isSubmission = Boolean(invite?.submission);
  const isMember = useWayIn(invite?.token);
  const panelKey = usePanelKey();

  useTrackPageView(
    {
      title: t('start'),
      contentGroup: 'account',
      eventType: 'viewedStartPage',
      data: {
        source,
        intent,
        inviteToken: String(Boolean(inviteToken)),
        inviteLoaded: String(Boolean(invite)),
      },
    },
    [intent],
  );
  const inviteLoaded = Boolean(invite);
  const inviteRecipientSelected = inviteRecipientProfileId !== null;
  useEffect(() => {
    if (!inviteLoaded) return;
    const data = { inviteLoaded, inviteStep, inviteRecipientSelected, isSubmission };
    void trackEvent(sessionRef.current, { type: 'viewedInviteStep', data });
  }, [inviteLoaded, inviteStep, inviteRecipientSelected, isSubmission, sessionRef]);

  /** Each step is a screen of its own: the visitor can go back. */
  const goOn = (changes: RouteParams) => router.navigate({ routeName, params: { ...params, ...changes } });

  function completeInvite(profileId: number | null) {
    const recipient = invite?.recipients.find(({ profile }) => profile.id === profileId);
    const isClaimed = recipient && recipient.profile.securityLevel !== UnclaimedLevel;
    const nextIntent = isClaimed ? 'login' : 'signup';
    void trackEvent(sessionRef.current, {
      type: 'completedInvite',
      data: { intent: nextIntent, isSubmission },
    });
    goOn({
      inviteComplete: true,
      intent: nextIntent,
      ...(profileId && { inviteRecipientProfileId: profileId }),
    });
  }

  async function clearInvite() {
    void trackEvent(sessionRef.current, { type: 'clearedInvite' });
    router.replaceParams({ invite: null });
    try {
      await inviteRequest.clear();
    } catch (failure) {
      reportError(failure);
      showActionFeedback({ type: 'error', message: t('somethingWentWrong') });
    }
  }

  function leaveBadLink() {
    router.replaceParams({ invite: null });
    setTimeout(inviteRequest.forget, SCREEN_CHANGE_MS);
  }

  function continueWithEmail() {
    router.navigate({
      routeName: intent === 'login' ? 'email-login' : 'email-signup',
      params: { source, target, inviteRecipientProfileId, email },
    });
  }

  function tellBadLoginData(data: BadLoginData) {
    handleFailedThirdPartyLogin(data);
    return true;
  }

  const createLoginHandler =
    (viaWelcomeBack: boolean): OnLoggedIn =>
    (type, method, inviteClaimed) =>
      completeLogin({
        type,
        method,
        source,
        target,
        conversionBeforeEventType: 'viewedStartPage',
        inviteClaimed,
        inviteRecipientProfileId,
        viaWelcomeBack,
      });

  function renderPanel() {
    if (error) {
      return (
        <StartStepLayout backFallbackRoute={HOME}>
          {inviteRequest.isGone ? (
            <BadInviteContent invite={null} onClearInvite={leaveBadLink} />
          ) : (
            <NiceError
              buttonLabel={t('retry')}
              colors={darkColors}
              error={error}
              onButtonPress={inviteRequest.load}
            />
          )}
        </StartStepLayout>
      );
    }
    if (inviteRequest.isLoading || lastLogin.isLoading || (isMember && invite)) {
      return (
        <StartStepLayout backFallbackRoute={HOME}>
          <Spinner2 timeout={500} />
        </StartStepLayout>
      );
    }
    if (lastLogin.info) {
      return (
        <WelcomeBackForm
          lastLoginInfo={lastLogin.info}
          onBadThirdPartyLoginData={tellBadLoginData}
          onClearLastLoginInfo={lastLogin.forget}
          onLoggedIn={createLoginHandler(true)}
          onLoginComplete={completeLogin}
          source={source}
          target={target}
        />
      );
    }
    const openInvite = invite && isInviteUnclaimed(invite) ? invite : null;
    if (openInvite && !start.isInviteComplete) {
      return (
        <StartInviteFlow
          invite={openInvite}
          inviteRecipientProfileId={inviteRecipientProfileId}
          onChangeStep={(step, profileId) => goOn({ inviteStep: step, inviteRecipientProfileId: profileId })}
          onClearInvite={() => void clearInvite()}
          onComplete={completeInvite}
          step={inviteStep}
        />
      );
    }
    return (
      <StartLoginOrSignup
        intent={intent}
        invite={openInvite}
        inviteRecipientProfileId={inviteRecipientProfileId}
        onBadThirdPartyLoginData={tellBadLoginData}
        onClearInvite={() => void clearInvite()}
        onContinueEmail={continueWithEmail}
        onLoggedIn={createLoginHandler(false)}
        onToggleIntent={() => router.replaceParams({ intent: intent === 'login' ? 'signup' : 'login' })}
        profileSlug={start.profileSlug}
        source={source}
        target={target}
      />
    );
  }

  return (
    <ScreenTheme navType="onboarding" type="dark">
      <View key={panelKey} style={styles.screen}>
        {renderPanel()}
      </View>
    </ScreenTheme>
  );
}

/** Visitors stay among the screens of the way in; members go on to accept the invite. Gives whether it is a member. */
function useWayIn(inviteToken: string | undefined): boolean {
  const { sessionRequest, onboardingStatus, setOnboardingStatus } = useSessionContext();
  const router = useRouter();
  const hasLedRef = useRef(false);
  const isVisitor = !isLoggedIn(sessionRequest.data);
  const isMember = !isVisitor && onboardingStatus === 'complete';

  useEffect(() => {
    if (isVisitor) setOnboardingStatus('incomplete');
  }, [isVisitor, setOnboardingStatus]);

  useEffect(() => {
    if (!isMember || !inviteToken || hasLedRef.current) return;
    hasLedRef.current = true;
    router.replace({ routeName: 'accept-invite-logged-in', params: { inviteClaimed: inviteToken } });
  }, [isMember, inviteToken, router]);
  return isMember;
}

/** Changes a moment after the visitor has left, so that they come back to a fresh panel. */
function usePanelKey(): number {
  const isFocused = useIsFocused();
  const [key, setKey] = useState(0);
  useEffect(() => {
    if (isFocused) return undefined;
    const timer = setTimeout(() => setKey(Date.now()), PANEL_LIFE_MS);
    return () => clearTimeout(timer);
  }, [isFocused]);
  return key;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
