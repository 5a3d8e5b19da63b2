import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { EditableOrgLogo } from '@/features/orgs/logo/EditableOrgLogo';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

interface AddLogoStepProps {
  readonly org: Profile;
  readonly navigating: boolean;
  readonly onUploadLogo: () => void;
  readonly onRemoveLogo: () => void;
  readonly onContinue: () => void;
}

export function AddLogoStep({ org, navigating, onUploadLogo, onRemoveLogo, onContinue }: AddLogoStepProps) {
  const hasLogo = Boolean(org.logoUuid);
  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          disabled={!hasLogo}
          loading={navigating}
          onPress={onContinue}
          onSkip={onContinue}
          skipDisabled={hasLogo || navigating}
        />
      }
      canGoBack
    >
      <StartStepHeading subtitle={t('addLogoHint')} title={t('addLogoFor', { name: org.fullName })} />
      <View style={styles.editor}>
        <EditableOrgLogo onRemoveLogo={onRemoveLogo} onUploadLogo={onUploadLogo} org={org} />
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ editor: { marginTop: 30 } });
