import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { useSessionRef } from '@/core/session/SessionProvider';
import {
  isAndroidWeb,
  isFacebookWeb,
  isInEmbeddedAppWebView,
  isInstagramWeb,
} from '@/core/settings/thisPlatform';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore } from '@/core/store/store';
import { trackEvent } from '@/core/tracking/tracking';
import { getFirstName } from '@/domain/profile/profileNames';
import { ThirdPartyLoginButtons } from '@/features/auth/providers/ThirdPartyLoginButtons';
import type { OnLoggedIn } from '@/features/auth/providers/useThirdPartyLogin';
import type { Invite } from '@/features/network/invite';
import { getProfileSlugFromTarget } from '@/member/login/loginTarget';
import { ButtonIcon } from '@/ui/controls/ButtonIcon';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { useTheme } from '@/ui/theme/themes';

import { StepLogo } from '../StepLogo';
import { DeclineInviteModal } from './DeclineInviteModal';
import { InAppBrowserWarningBanner } from './InAppBrowserWarningBanner';
import type { BadLoginData } from './loginFailures';
import { SignupTermsText } from './SignupTermsText';
import { StartIntentToggle } from './StartIntentToggle';
import { StartPromptContent, StartPromptInvite } from './StartPrompt';
import type { StartOrigin } from './useStartParams';

interface StartLoginOrSignupProps extends StartOrigin {
  /** Nobody has claimed it yet. */
  readonly invite?: Invite | null;
  /** "login" for members; everybody else is about to sign up. */
  readonly intent: string | null;
  /** Whose page the visitor came from, where the target doesn't tell. */
  readonly profileSlug: string | null;
  readonly onLoggedIn: OnLoggedIn;
  readonly onContinueEmail: () => void;
  readonly onToggleIntent: () => void;
  readonly onBadThirdPartyLoginData: (data: BadLoginData) => boolean;
  readonly onClearInvite: () => void;
}

const DECLINE_RED = '#be3d51';

/** Asks a visitor to sign up or log in, and says what for. */
export function StartLoginOrSignup(props: StartLoginOrSignupProps) {
  const { invite = null, inviteRecipientProfileId, source, target, intent } = props;
  const { onToggleIntent, onClearInvite } = props;
  const { colors } = useTheme();
  const sessionRef = useSessionRef();
  const [req, reqActions] = useRequestReducer<unknown>();
  const [isDeclining, setIsDeclining] = useState(false);
  const profile = useOriginProfile(props);
  const isLogin = intent === 'login';
  const senderFirstName = invite ? getFirstName(invite.sender.fullName) : '';

  function startDeclining() {
    void trackEvent(sessionRef.current, { type: 'startedDeclineInvite' });
    setIsDeclining(true);
  }

  return (
    <View style={styles.panel}>
      <InAppBrowserWarningBanner />
      <StartStepLayout
        backFallbackRoute={{ routeName: 'home' }}
        headerRightContent={
          <View style={styles.toggle}>
            <StartIntentToggle
              intent={intent}
              onToggle={onToggleIntent}
              outlineColor={colors.fgVeryMutedTranslucent}
              showLabel={false}
            />
          </View>
        }
        hideScroll
        maxWidth={360}
        logo={<StepLogo />}
        slide={false}
      >
        <View key={intent} style={styles.content}>
          {invite && inviteRecipientProfileId ? (
            <StartPromptInvite {...{ intent, invite, inviteRecipientProfileId }} />
          ) : (
            <StartPromptContent {...{ intent, source, target, invite, profile }} />
          )}
          <View style={req.loading && styles.busy}>
            <ThirdPartyLoginButtons
              collapseFacebook={!isLogin}
              intent={isLogin ? 'login' : 'signup'}
              inviteRecipientProfileId={inviteRecipientProfileId}
              onBadLoginData={props.onBadThirdPartyLoginData}
              onContinueEmail={props.onContinueEmail}
              onLoggedIn={props.onLoggedIn}
              onToggleIntent={onToggleIntent}
              req={req}
              reqActions={reqActions}
              showGoogle={!isGoogleRefused()}
              showHelpOnError
              source={source}
              target={target}
            />
          </View>
          <SignupTermsText />
          {invite?.submission ? (
            <SimpleButton
              color={DECLINE_RED}
              extraContent={
                <ButtonIcon>
                  <XThinIcon color={DECLINE_RED} size={18} />
                </ButtonIcon>
              }
              onPress={startDeclining}
              outlineColor={DECLINE_RED}
              style="outline"
            >
              {`Decline ${senderFirstName}'s Request`}
            </SimpleButton>
          ) : null}
        </View>
      </StartStepLayout>
      {isDeclining && invite && senderFirstName ? (
        <DeclineInviteModal
          invite={invite}
          inviteRecipientProfileId={inviteRecipientProfileId}
          onClose={() => setIsDeclining(false)}
          onConfirm={onClearInvite}
          senderFirstName={senderFirstName}
        />
      ) : null}
    </View>
  );
}

/** The profile whose page the visitor came from, as the app knew it then. */
function useOriginProfile({ profileSlug, target }: Pick<StartLoginOrSignupProps, 'profileSlug' | 'target'>) {
  const store = useStore();
  const [profile] = useState(() => {
    const slug = profileSlug || getProfileSlugFromTarget(target);
    return (slug && getOwn(store.getState().profilesBySlug, slug)) || null;
  });
  return profile;
}

/** Google lets nobody sign in within another app's browser. */
const isGoogleRefused = () =>
  isInEmbeddedAppWebView() || (isAndroidWeb() && (isInstagramWeb() || isFacebookWeb()));

const styles = StyleSheet.create({
  panel: { flex: 1 },
  toggle: { paddingRight: 12 },
  content: { gap: 20 },
  busy: { opacity: 0.6, pointerEvents: 'none' },
});
