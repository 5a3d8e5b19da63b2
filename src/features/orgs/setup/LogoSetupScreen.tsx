import { AddLogoStep } from '@/features/orgs/add-business/AddLogoStep';

import { OrgSetupFrame } from './OrgSetupFrame';

export function LogoSetupScreen() {
  return (
    <OrgSetupFrame eventType="viewedLogoSetupScreen" title="Logo Setup">
      {({ account, refresh, onContinue }) => (
        <AddLogoStep
          navigating={false}
          onContinue={onContinue}
          onRemoveLogo={refresh}
          onUploadLogo={refresh}
          org={account.profile}
        />
      )}
    </OrgSetupFrame>
  );
}
