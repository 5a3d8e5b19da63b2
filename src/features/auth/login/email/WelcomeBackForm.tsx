import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { isPlaceholderName } from '@/core/session/isProfileIncomplete';
import type { LastLoginInfo } from '@/core/session/lastLogin';
import { ucFirst } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { getFirstName } from '@/domain/profile/profileNames';
import type { LoginCompleteInfo } from '@/features/auth/onboarding/useLoginComplete';
import { ThirdPartyLoginButtons } from '@/features/auth/providers/ThirdPartyLoginButtons';
import type { OnLoggedIn } from '@/features/auth/providers/useThirdPartyLogin';
import type { Invite } from '@/features/network/invite';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { BadLoginData } from '../loginFailures';
import { EmailLoginContent } from './EmailLoginContent';

interface WelcomeBackFormProps {
  /** Who logged in last on this phone, and how. */
  readonly lastLoginInfo: LastLoginInfo;
  /** What brought them this time; a login goes on with it. */
  readonly invite: Invite | null;
  readonly source: string;
  readonly target: string;
  readonly onLoginComplete: (info: LoginCompleteInfo) => Promise<void>;
  readonly onLoggedIn: OnLoggedIn;
  readonly onBadThirdPartyLoginData: (data: BadLoginData) => boolean;
  readonly onClearLastLoginInfo: () => void;
}

/** Greets a member who comes back, with the way in that they took last time. */
export function WelcomeBackForm(props: WelcomeBackFormProps) {
  const { lastLoginInfo, source, target } = props;
  const { fullName, loginMethod, profileId } = lastLoginInfo;
  const { colors } = useTheme();
  const [req, reqActions] = useRequestReducer<unknown>();
  const [email] = useState(lastLoginInfo.email ?? '');
  // Android has no sign-in of Apple's: a mailed link lets these members in.
  const isByEmail = loginMethod === 'password' || loginMethod === 'apple';

  return (
    <StartStepLayout maxWidth={360} slideDirection="up">
      <Text accessibilityRole="header" center size={30} weight={600}>
        {isPlaceholderName(fullName)
          ? t('welcomeBack')
          : t('welcomeBackName', { name: getFirstName(fullName) })}
      </Text>
      <Text center color={colors.semiMuted} lineHeight={1.4} size={16} style={styles.method}>
        {t('youUsedLoginMethodLastTime', {
          loginMethod: loginMethod === 'password' ? 'email' : ucFirst(loginMethod),
        })}
      </Text>
      <UnderlineButton onPress={props.onClearLastLoginInfo}>{t('notYou')}</UnderlineButton>
      <View style={[styles.ways, req.loading && styles.busy]}>
        {isByEmail ? (
          <View style={styles.email}>
            <EmailLoginContent
              initialEmail={email}
              initialLookupResult={null}
              inviteRecipientProfileId={null}
              onComplete={props.onLoginComplete}
              sessionInvite={props.invite}
              showHeading={false}
              source={source}
              target={target}
              viaWelcomeBack
            />
          </View>
        ) : (
          <ThirdPartyLoginButtons
            intent="login"
            inviteRecipientProfileId={profileId}
            onBadLoginData={props.onBadThirdPartyLoginData}
            onLoggedIn={props.onLoggedIn}
            req={req}
            reqActions={reqActions}
            showFacebook={loginMethod === 'facebook'}
            showGoogle={loginMethod === 'google'}
            showHelpOnError
            source={source}
            target={target}
          />
        )}
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({
  method: { marginTop: 10 },
  ways: { marginTop: 30 },
  busy: { opacity: 0.5, pointerEvents: 'none' },
  email: { minHeight: 290, justifyContent: 'center' },
});
