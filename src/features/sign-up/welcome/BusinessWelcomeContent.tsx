import type { ReactNode } from 'react';

import type { LoggedInSession } from '@/core/session/session';
import { useSessionContext } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { ApprovedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { useBusinessReview } from '@/domain/profile/useBusinessReview';
import { useProfileAccountFetcher } from '@/domain/profile/useProfileAccountFetcher';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { WaitingStep } from '@/ui/steps/WaitingStep';

import { WelcomeText } from './WelcomeText';

interface BusinessWelcomeContentProps {
  readonly viewerSession: LoggedInSession;
  readonly org: Profile;
  readonly buttons: ReactNode;
}

/** Greets a new organisation, and says where its review stands. */
export function BusinessWelcomeContent({ viewerSession, org, buttons }: BusinessWelcomeContentProps) {
  const { refreshSession } = useSessionContext();
  const { account, error, refresh } = useProfileAccountFetcher(viewerSession, org.slug, {
    revalidate: true,
    skipPermissionsCheck: true,
    defaultValueFromStore: true,
  });

  if (account) {
    return (
      <BusinessReview
        buttons={buttons}
        orgAccount={account}
        refreshOrgAccount={() => Promise.all([refresh(), refreshSession()])}
      />
    );
  }
  return (
    <StartStepLayout buttons={error ? buttons : null} canGoBack={false}>
      <LoadingContent req={{ data: null, error, refresh }}>{() => null}</LoadingContent>
    </StartStepLayout>
  );
}

interface BusinessReviewProps {
  readonly orgAccount: LoggedInSession;
  readonly refreshOrgAccount: () => Promise<unknown>;
  readonly buttons: ReactNode;
}

function BusinessReview({ orgAccount, refreshOrgAccount, buttons }: BusinessReviewProps) {
  const isInReview = useBusinessReview(orgAccount, refreshOrgAccount);
  if (isInReview === null) {
    // Whoever went on now would leave the organisation out of the review queue.
    return <WaitingStep canGoBack={false} />;
  }

  const reviewKey = isInReview ? 'businessWelcomeInReview' : 'businessWelcomeUnfinished';
  const isApproved = orgAccount.profile.securityLevel >= ApprovedLevel;
  return (
    <StartStepLayout buttons={buttons} canGoBack={false}>
      <WelcomeText
        body={t(isApproved ? 'businessWelcomeApproved' : reviewKey)}
        title={t('businessWelcomeTitle')}
      />
    </StartStepLayout>
  );
}
