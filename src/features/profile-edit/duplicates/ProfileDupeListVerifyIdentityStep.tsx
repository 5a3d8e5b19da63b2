import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getApiUserErrorCode } from '@/core/api/ApiError';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { ConnectedAppButtons } from '@/features/auth/connected-apps/ConnectedAppButtons';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import type { DupeListStepProps } from './dupeListParams';
import { DupeListSpinner } from './DupeListSpinner';
import { getAppMethods, hasEmailMethod, type VerificationMethods } from './verificationMethods';

interface ProfileDupeListVerifyIdentityStepProps extends DupeListStepProps {
  readonly session: LoggedInSession;
  /** Of the chosen duplicates, as they are when the view is built. */
  readonly methodsBySlug: VerificationMethods;
  readonly onNothingToAsk: () => void;
  readonly onVerified: () => Promise<void> | void;
  readonly onVerifyEmail: () => void;
}

/** Asks for an account elsewhere that shows who the member is. */
export function ProfileDupeListVerifyIdentityStep(props: ProfileDupeListVerifyIdentityStepProps) {
  const { session, isSignup, navigating, onVerified, onVerifyEmail, onSkip } = props;
  const [{ slugs, methods, hasEmail }] = useState(() => ({
    slugs: [...props.methodsBySlug.keys()],
    methods: getAppMethods(props.methodsBySlug),
    hasEmail: hasEmailMethod(props.methodsBySlug),
  }));
  const hasNothingToAsk = methods.length === 0;

  const goOn = useEffectEvent(() => props.onNothingToAsk());
  useEffect(() => {
    if (hasNothingToAsk) goOn();
  }, [hasNothingToAsk]);

  if (hasNothingToAsk) return <DupeListSpinner />;
  return (
    <StartStepLayout canGoBack={isSignup || undefined}>
      <View style={styles.column}>
        <StartStepHeading
          maxWidth={320}
          subtitle={t('dupeListVerifyIdentityDescription')}
          title={t('verifyYourIdentityToClaimYourProfiles')}
        />
        <View style={styles.buttons}>
          <ConnectedAppButtons
            allowDisconnect={false}
            appTypes={methods}
            onConnected={onVerified}
            onConnectFailed={async (_app, error) => {
              // The account belongs to one of the member's other profiles: that is proof, too.
              if (getApiUserErrorCode(error) !== 'appLinkProfileMismatch') throw error;
              await onVerified();
            }}
            primaryAppType="instagram"
            profileSlugsToLink={slugs}
            session={session}
          />
          {hasEmail && methods.every((method) => method === 'instagram') ? (
            <SimpleButton disabled={navigating} onPress={onVerifyEmail} style="outline">
              {t('verifyWithEmail')}
            </SimpleButton>
          ) : null}
          <UnderlineButton disabled={navigating} onPress={onSkip}>
            {t(isSignup ? 'skip' : 'cancel')}
          </UnderlineButton>
        </View>
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 30 },
  buttons: { width: '100%', maxWidth: 320, gap: 10 },
});
