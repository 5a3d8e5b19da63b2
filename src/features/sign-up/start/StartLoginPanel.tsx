import { WelcomeBackForm } from '@/features/auth/login/email/WelcomeBackForm';
import { type BadLoginData, handleFailedThirdPartyLogin } from '@/features/auth/login/loginFailures';
import { StartLoginOrSignup } from '@/features/auth/login/StartLoginOrSignup';
import type { LoginCompleteInfo } from '@/features/auth/onboarding/useLoginComplete';
import type { OnLoggedIn } from '@/features/auth/providers/useThirdPartyLogin';
import type { Invite } from '@/features/network/invite';
import { useRouter } from '@/navigation/router';

import type { readStartParams } from './readStartParams';
import type { useLastLogin } from './useLastLogin';

interface StartLoginPanelProps {
  readonly start: ReturnType<typeof readStartParams>;
  /** Nobody has claimed it yet. */
  readonly invite: Invite | null;
  readonly lastLogin: ReturnType<typeof useLastLogin>;
  readonly onClearInvite: () => void;
  /** The screen's own: it goes on when the panel has made room. */
  readonly onLoginComplete: (info: LoginCompleteInfo) => Promise<void>;
}

/** The ways to log in or sign up. Who logged in on this phone before is greeted by name. */
export function StartLoginPanel(props: StartLoginPanelProps) {
  const { start, invite, lastLogin, onClearInvite, onLoginComplete } = props;
  const { source, target, email, inviteRecipientProfileId, intent } = start;
  const router = useRouter();

  const createLoginHandler =
    (viaWelcomeBack: boolean): OnLoggedIn =>
    (type, method, inviteClaimed) =>
      onLoginComplete({
        type,
        method,
        source,
        target,
        conversionBeforeEventType: 'viewedStartPage',
        inviteClaimed,
        inviteRecipientProfileId,
        viaWelcomeBack,
      });

  if (lastLogin.info) {
    return (
      <WelcomeBackForm
        invite={invite}
        lastLoginInfo={lastLogin.info}
        onBadThirdPartyLoginData={tellBadLoginData}
        onClearLastLoginInfo={lastLogin.forget}
        onLoggedIn={createLoginHandler(true)}
        onLoginComplete={onLoginComplete}
        source={source}
        target={target}
      />
    );
  }
  return (
    <StartLoginOrSignup
      intent={intent}
      invite={invite}
      inviteRecipientProfileId={inviteRecipientProfileId}
      onBadThirdPartyLoginData={tellBadLoginData}
      onClearInvite={onClearInvite}
      onContinueEmail={() =>
        router.navigate({
          routeName: intent === 'login' ? 'email-login' : 'email-signup',
          params: { source, target, inviteRecipientProfileId, email },
        })
      }
      onLoggedIn={createLoginHandler(false)}
      onToggleIntent={() => router.replaceParams({ intent: intent === 'login' ? 'signup' : 'login' })}
      profileSlug={start.profileSlug}
      source={source}
      target={target}
    />
  );
}

function tellBadLoginData(data: BadLoginData): boolean {
  handleFailedThirdPartyLogin(data);
  return true;
}
