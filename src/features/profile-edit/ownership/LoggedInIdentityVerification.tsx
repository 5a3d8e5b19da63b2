import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { ConnectedAppButtons } from '@/features/auth/connected-apps/ConnectedAppButtons';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

import { ClaimStep } from './ClaimStep';

interface LoggedInIdentityVerificationProps {
  readonly onVerified: () => Promise<void>;
  readonly onVerifyFailed: () => Promise<void>;
  readonly onSkip: () => void;
}

/** A connected account tells our team that the member is who they say. */
export function LoggedInIdentityVerification(props: LoggedInIdentityVerificationProps) {
  const { onVerified, onVerifyFailed, onSkip } = props;
  const session = useLoggedInSession();

  async function skip() {
    const answer = await showAlertDialog({
      title: t('areYouSure'),
      message: t('skipConfirmationMessage'),
      buttonLabel: t('backToVerification'),
      secondaryButtonLabel: t('requestManualReview'),
    });
    if (answer === 'secondary') onSkip();
  }

  return (
    <ClaimStep text={t('claimVerification')} title={t('verifyYourIdentity')} width={320}>
      <ConnectedAppButtons
        appTypes={['instagram', 'facebook', 'apple', 'google']}
        onConnected={onVerified}
        onConnectFailed={onVerifyFailed}
        primaryAppType="instagram"
        session={session}
      />
      <SimpleButton onPress={() => void skip()} outlineColor="transparent" style="outline">
        {t('skip')}
      </SimpleButton>
    </ClaimStep>
  );
}
