import { StyleSheet, View } from 'react-native';

import { useSessionContext } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { ProfileHeadshotQuickEdit } from '@/features/profile-edit/headshot/ProfileHeadshotQuickEdit';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import type { FinishProfileStepProps } from './stepProps';

export function HeadshotStep({ session, isLeaving, onContinue }: FinishProfileStepProps) {
  const { profile } = session;
  const { refreshSession } = useSessionContext();
  const headshotAdded = Boolean(profile.headshotUuid);
  const refresh = () => void refreshSession();

  function goOn() {
    void trackEvent(session, { type: 'finishedHeadshotStep', data: { headshotAdded } });
    onContinue();
  }

  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          disabled={!headshotAdded || isLeaving}
          loading={isLeaving}
          onPress={goOn}
          onSkip={goOn}
          skipDisabled={isLeaving}
        />
      }
      buttonsPaddingBottom="small"
      canGoBack
    >
      <StartStepHeading subtitle={t('headshotStepHint')} title={t('addProfilePhoto')} />
      <View style={styles.photo}>
        <ProfileHeadshotQuickEdit
          align="vertical"
          onRemoveHeadshot={refresh}
          onSaveHeadshot={refresh}
          profile={profile}
        />
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ photo: { marginTop: 40 } });
