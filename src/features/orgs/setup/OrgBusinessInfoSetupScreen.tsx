import { t } from '@/core/texts/translations';
import { OrgBusinessInfoSetupContent } from '@/features/orgs/business-info/OrgBusinessInfoSetupContent';
import { NiceError } from '@/ui/loading/NiceError';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { darkColors } from '@/ui/theme/palette';

import { OrgSetupFrame } from './OrgSetupFrame';

export function OrgBusinessInfoSetupScreen() {
  return (
    <OrgSetupFrame eventType="viewedOrgBusinessInfoSetup" isForOrg title="Org Business Info Setup">
      {({ account, session, onContinue }) =>
        account.profile.profileType === 'organization' ? (
          <OrgBusinessInfoSetupContent
            editorSession={session}
            navigating={false}
            onContinue={onContinue}
            orgAccount={account}
          />
        ) : (
          <StartStepLayout backFallbackRoute={{ routeName: 'root' }}>
            <NiceError colors={darkColors} message={t('resourceNotFound')} title={t('notFoundTitle')} />
          </StartStepLayout>
        )
      }
    </OrgSetupFrame>
  );
}
