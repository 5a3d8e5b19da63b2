import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSessionContext } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { useLoginComplete } from '@/features/auth/onboarding/useLoginComplete';
import { isInviteUnclaimed } from '@/features/network/inviteRules';
import { useIsFocused } from '@/navigation/focus';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { NiceError } from '@/ui/loading/NiceError';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { WaitingStep } from '@/ui/steps/WaitingStep';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { BadInviteContent } from '../invite/BadInviteContent';
import { StartInviteFlow } from '../invite/StartInviteFlow';
import { readStartParams } from './readStartParams';
import { StartLoginPanel } from './StartLoginPanel';
import { useInviteSteps } from './useInviteSteps';
import { useLastLogin } from './useLastLogin';
import { useStartInvite } from './useStartInvite';

const HOME = { routeName: 'home' } as const;
const PANEL_LIFE_MS = 1000;

/** Where visitors begin to log in or sign up, whatever brought them. */
export function StartScreen() {
  const start = readStartParams(useRouteParams());
  const { source, inviteToken, inviteRecipientProfileId, intent } = start;
  const completeLogin = useLoginComplete();
  const lastLogin = useLastLogin();
  const inviteRequest = useStartInvite(inviteToken);
  const { invite, error } = inviteRequest;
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
  const inviteSteps = useInviteSteps(inviteRequest);

  function renderPanel() {
    if (error) {
      return (
        <StartStepLayout backFallbackRoute={HOME}>
          {inviteRequest.isGone ? (
            <BadInviteContent invite={null} onClearInvite={inviteSteps.leaveBadLink} />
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
    if (inviteRequest.isLoading || lastLogin.isLoading || (isMember && invite))
      return <WaitingStep backFallbackRoute={HOME} />;
    const openInvite = invite && isInviteUnclaimed(invite) ? invite : null;
    if (openInvite && !start.isInviteComplete && !lastLogin.info) {
      return (
        <StartInviteFlow
          invite={openInvite}
          inviteRecipientProfileId={inviteRecipientProfileId}
          onChangeStep={(step, profileId) =>
            inviteSteps.goOn({ inviteStep: step, inviteRecipientProfileId: profileId })
          }
          onClearInvite={() => void inviteSteps.decline()}
          onComplete={inviteSteps.complete}
          step={start.inviteStep}
        />
      );
    }
    return (
      <StartLoginPanel
        invite={openInvite}
        lastLogin={lastLogin}
        onClearInvite={() => void inviteSteps.decline()}
        onLoginComplete={completeLogin}
        start={start}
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
  const isFocused = useIsFocused(); // below the first page that a link opens, nobody is on the way in yet
  const isVisitor = !isLoggedIn(sessionRequest.data);
  const isMember = !isVisitor && onboardingStatus === 'complete';

  useEffect(() => {
    if (isVisitor && isFocused) setOnboardingStatus('incomplete');
  }, [isFocused, isVisitor, setOnboardingStatus]);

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
