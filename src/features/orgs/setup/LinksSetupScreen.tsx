import { LinksStep } from '@/features/onboarding/finish-profile/LinksStep';

import { OrgSetupFrame } from './OrgSetupFrame';

export function LinksSetupScreen() {
  return (
    <OrgSetupFrame eventType="viewedLinksSetupScreen" title="Links Setup">
      {({ account, session, onContinue }) => (
        <LinksStep account={account} navigating={false} onContinue={onContinue} ownerAccount={session} />
      )}
    </OrgSetupFrame>
  );
}
