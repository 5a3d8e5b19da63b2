import { useEffect, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import type { LoggedInSession } from '@/core/session/session';
import { useSessionContext } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { trackEvent } from '@/core/tracking/tracking';
import {
  getAndUpdateMergeRequests,
  getMergeRequests,
  isSamePair,
  type StoredMergeRequest,
} from '@/domain/profile/mergeRequests';
import type { Profile } from '@/domain/profile/profile';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { NiceError } from '@/ui/loading/NiceError';
import { SlideIn } from '@/ui/theme/SlideIn';
import { useTheme } from '@/ui/theme/themes';

import { requestMerge } from './claimApi';
import { ClaimStep } from './ClaimStep';
import { LoggedInIdentityVerification } from './LoggedInIdentityVerification';
import { MergeResultContent } from './MergeResultContent';

/** How the member showed who they are. */
type VerifyResult = 'verified' | 'failed' | 'skipped';

interface LoggedInMergeRequestFormProps {
  readonly session: LoggedInSession;
  readonly profile: Profile;
  readonly onComplete: () => void;
  readonly onAsk?: () => void;
}

/** Asks for a profile to be joined with the member's own, and shows what came of it. */
export function LoggedInMergeRequestForm(props: LoggedInMergeRequestFormProps) {
  const { session, profile, onComplete, onAsk } = props;
  const { colors } = useTheme();
  const apiClient = useApiClient();
  const { refreshSession } = useSessionContext();
  const [requests, setRequests] = useState<readonly StoredMergeRequest[] | null>(null);
  const [req, submit] = useSubmitRequest();
  const [isVerifying, setIsVerifying] = useState(false);
  const pair = { requestorId: session.profile.id, mergeProfileId: profile.id };
  const request = requests?.find((one) => isSamePair(one, pair));

  useEffect(() => void getMergeRequests().then(setRequests), []);

  /** Never fails: what asks for it would take that for an account that can't be connected. */
  async function merge(verifyResult: VerifyResult) {
    const track = (mergeResult: string) =>
      void trackEvent(session, { type: 'mergeRequested', data: { mergeResult, verifyResult } });
    onAsk?.();
    const error = await submit(async () => {
      const { status } = await requestMerge(apiClient, { slug: profile.slug });
      track(status);
      setRequests(await getAndUpdateMergeRequests([{ ...pair, status }]));
    });
    if (!error) {
      void refreshSession(); // the member's own profile may have grown
      return;
    }
    reportError(error);
    track('failed');
  }

  if (!requests) return null;
  if (req.error) return <NiceError colors={colors} error={req.error} />;
  if (request) return <MergeResultContent mergeRequest={request} onDone={onComplete} />;
  if (req.loading) return <Spinner2 />;
  if (isVerifying) {
    return (
      <SlideIn direction="left">
        <LoggedInIdentityVerification
          onSkip={() => void merge('skipped')}
          onVerified={() => merge('verified')}
          onVerifyFailed={() => merge('failed')}
        />
      </SlideIn>
    );
  }
  return (
    <ClaimStep legal={t('claimLegal')} text={t('mergeCertification')} title={t('claimAndMergeProfile')}>
      <SimpleButton
        onPress={() => (isIdentityKnown(session) ? void merge('verified') : setIsVerifying(true))}
        style="primary"
        textWeight={600}
      >
        {t('yesThisIsMe')}
      </SimpleButton>
      <SimpleButton onPress={onComplete} style="outline">
        {t('noNeverMind')}
      </SimpleButton>
    </ClaimStep>
  );
}

function isIdentityKnown({ account, detail }: LoggedInSession): boolean {
  const { facebookAuthorized, appleAuthorized, googleAuthorized } = account;
  return Boolean(
    facebookAuthorized || appleAuthorized || googleAuthorized || detail.contact?.instagramVerified,
  );
}
