import { OrgBusinessInfoSetupContent } from '@/features/orgs/business-info/OrgBusinessInfoSetupContent';

import { OrgSetupFrame } from './OrgSetupFrame';

export function OrgBusinessInfoSetupScreen() {
  return (
    <OrgSetupFrame eventType="viewedOrgBusinessInfoSetup" isForOrg title="Org Business Info Setup">
      {({ account, session, onContinue }) => (
        <OrgBusinessInfoSetupContent
          editorSession={session}
          navigating={false}
          onContinue={onContinue}
          orgAccount={account}
        />
      )}
    </OrgSetupFrame>
  );
}
