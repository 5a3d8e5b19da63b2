import type { LoggedInSession } from '@/core/session/session';
import { trackEvent } from '@/core/tracking/tracking';
import { LinksStep } from '@/features/onboarding/finish-profile/LinksStep';
import { HiringPreferencesWizard } from '@/features/onboarding/hiring/HiringPreferencesWizard';
import { parseHiringPreferencesWizardStep } from '@/features/onboarding/hiring/hiringSteps';
import { OrgBusinessInfoSetupContent } from '@/features/orgs/business-info/OrgBusinessInfoSetupContent';
import { useRouteParams } from '@/navigation/useRouteParams';

import { AddBusinessReviewStep } from './AddBusinessReviewStep';
import type { AddBusinessStepProps } from './AddBusinessStepView';
import { AddLogoStep } from './AddLogoStep';

/** What completes the organisation once it is there. */
export function BusinessSetupStep({
  session,
  step,
  account,
  business,
  way,
}: AddBusinessStepProps & { readonly account: LoggedInSession }) {
  const { substep } = useRouteParams();
  const { slug } = account.profile;
  const { refresh } = business;
  const finish = (type: 'finishedBusinessLinksStep' | 'finishedBusinessLogoStep') => {
    void trackEvent(session, { type, data: { slug } });
    void refresh();
    way.goOn();
  };

  switch (step) {
    case 'links':
      return (
        <LinksStep
          account={account}
          navigating={way.isLeaving}
          onContinue={() => finish('finishedBusinessLinksStep')}
          ownerAccount={session}
        />
      );
    case 'hiringPrefs':
      return (
        <HiringPreferencesWizard
          account={account}
          onChangeStep={(next) => way.open('hiringPrefs', { substep: next })}
          onComplete={() => way.goOn()}
          step={parseHiringPreferencesWizardStep(substep)}
          version="long"
        />
      );
    case 'logo':
      return (
        <AddLogoStep
          navigating={way.isLeaving}
          onContinue={() => finish('finishedBusinessLogoStep')}
          onRemoveLogo={() => void refresh()}
          onUploadLogo={() => void refresh()}
          org={account.profile}
        />
      );
    case 'about':
      return (
        <OrgBusinessInfoSetupContent
          editorSession={session}
          navigating={way.isLeaving}
          onContinue={() => way.goOn()}
          orgAccount={account}
        />
      );
    default:
      return (
        <AddBusinessReviewStep
          loading={way.isLeaving}
          onContinue={() => void way.finish()}
          orgAccount={account}
          refreshOrgAccount={refresh}
        />
      );
  }
}
