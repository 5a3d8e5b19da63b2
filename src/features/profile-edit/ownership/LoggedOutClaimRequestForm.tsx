import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import type { Session } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import type { Profile } from '@/domain/profile/profile';
import { handleFailedThirdPartyLogin } from '@/features/auth/login/loginFailures';
import { SignupTermsText } from '@/features/auth/login/SignupTermsText';
import { useLoginComplete } from '@/features/auth/onboarding/useLoginComplete';
import { ThirdPartyLoginButtons } from '@/features/auth/providers/ThirdPartyLoginButtons';
import { CleanProfileInfo } from '@/features/people/CleanProfileInfo';
import { getContactRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { NiceError } from '@/ui/loading/NiceError';
import { ContactLink } from '@/ui/navigation/ContactLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ClaimStep } from './ClaimStep';

const SOURCE = 'claimProfile';

interface LoggedOutClaimRequestFormProps {
  readonly session: Session;
  readonly profile: Profile;
  readonly conversionBeforeEventType: string;
  readonly onComplete: () => void;
}

/** Lets a visitor sign up as the person whom others have credited. */
export function LoggedOutClaimRequestForm(props: LoggedOutClaimRequestFormProps) {
  const { session, profile, conversionBeforeEventType, onComplete } = props;
  const { colors } = useTheme();
  const router = useRouter();
  const target = `/${profile.slug}`; // the sheet stands on a page that only visitors have
  const completeLogin = useLoginComplete();
  const [isCertified, setIsCertified] = useState(false);
  const [req, reqActions] = useRequestReducer<unknown>();
  if (req.data) throw new InvariantError('Unexpected claim data via third-party login');

  const help = {
    subject: `Help claiming profile ${profile.fullName} (${profile.slug})`.replace(/\p{Cc}+/gu, ' '),
    path: target,
  };

  function certify() {
    setIsCertified(true);
    void trackEvent(session, { type: 'certifiedClaimProfile', data: {} });
  }

  if (!isCertified) {
    return (
      <ClaimStep legal={t('claimLegal')} text={t('claimCertification')} title={t('claimYourProfile')}>
        <View style={styles.person}>
          <CleanProfileInfo profile={profile} />
        </View>
        <SimpleButton onPress={certify} style="primary" textWeight={600}>
          {t('yesThisIsMe')}
        </SimpleButton>
        <SimpleButton onPress={onComplete} style="outline">
          {t('noNeverMind')}
        </SimpleButton>
      </ClaimStep>
    );
  }
  if (req.error) {
    return (
      <NiceError
        buttonLabel={t('contactSupport')}
        colors={colors}
        error={req.error}
        onButtonPress={() => router.navigate(getContactRoute(help))}
      />
    );
  }
  return (
    <ClaimStep text={t('claimVerification')} title={t('verifyYourIdentity')}>
      <View style={req.loading && styles.busy}>
        <ThirdPartyLoginButtons
          claimProfileSlug={profile.slug}
          conversionBeforeEventType={conversionBeforeEventType}
          intent="signup"
          inviteRecipientProfileId={null}
          onBadLoginData={(data) => {
            handleFailedThirdPartyLogin(data);
            return true;
          }}
          onLoggedIn={(type, method, inviteClaimed) =>
            completeLogin({
              type,
              method,
              inviteClaimed,
              source: SOURCE,
              target,
              conversionBeforeEventType,
              inviteRecipientProfileId: profile.id,
              viaWelcomeBack: false,
            })
          }
          req={req}
          reqActions={reqActions}
          showHelpOnError
          source={SOURCE}
          target={target}
        />
      </View>
      <SignupTermsText />
      <ContactLink {...help} hitSlop={10} style={styles.help}>
        <Text color={colors.semiMuted} size={14} textDecoration="underline">
          {t('needHelp')}
        </Text>
      </ContactLink>
    </ClaimStep>
  );
}

const styles = StyleSheet.create({
  person: { alignItems: 'center', paddingBottom: 10 },
  busy: { opacity: 0.4, pointerEvents: 'none' },
  help: { alignSelf: 'center' },
});
