import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { ApprovedLevel } from '@/core/vocabulary/enums';
import { useBusinessReview } from '@/domain/profile/useBusinessReview';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { BusinessDrawing } from './BusinessDrawing';
import { getBusinessTypeName } from './businessKinds';

interface AddBusinessReviewStepProps {
  readonly orgAccount: LoggedInSession;
  readonly refreshOrgAccount: () => Promise<unknown>;
  readonly loading: boolean;
  readonly onContinue: () => void;
}

/** Hands a finished organisation to our staff, and says where it stands. */
export function AddBusinessReviewStep(props: AddBusinessReviewStepProps) {
  const { orgAccount, refreshOrgAccount, loading, onContinue } = props;
  const { profile } = orgAccount;
  const isInReview = useBusinessReview(orgAccount, refreshOrgAccount);
  if (isInReview === null) {
    return (
      <View style={styles.wait}>
        <Spinner2 timeout={500} />
      </View>
    );
  }

  const type = getBusinessTypeName(profile);
  const isApproved = profile.securityLevel >= ApprovedLevel;
  const standing = isApproved ? 'businessApproved' : isInReview ? 'businessSubmitted' : 'businessUnfinished';
  return (
    <StartStepLayout buttons={<ContinueButton loading={loading} onPress={onContinue} />} canGoBack={false}>
      <View style={styles.content}>
        <BusinessDrawing org={profile} />
        <StartStepHeading
          subtitle={t(`${standing}Hint`)}
          title={t(standing, { type: standing === 'businessUnfinished' ? type.toLowerCase() : type })}
        />
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({
  wait: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  content: { alignItems: 'center', gap: 30 },
});
