import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { replaceAgencies, useAgenciesUpdate } from '@/domain/profile/accountUpdates';
import type { Profile } from '@/domain/profile/profile';
import { EditableAgencies } from '@/features/add-work/credits/EditableAgencies';
import { tellFailure } from '@/ui/dialogs/tellFailure';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { useTheme } from '@/ui/theme/themes';

import type { FinishProfileStepProps } from './stepProps';

/** The results of the search open below the field. */
const RESULTS_HEIGHT = 400;

export function AgencyStep({ session, isLeaving, onContinue }: FinishProfileStepProps) {
  const { isMobile } = useTheme();
  const updateAgencies = useAgenciesUpdate(session);
  const [agencies, setAgencies] = useState<readonly Profile[]>(session.profile.agencies ?? []);

  /** Shows at once, and is taken back when it could not be kept. */
  function replace(from: readonly Profile[], to: readonly Profile[], failureText: string) {
    setAgencies((list) => replaceAgencies(list, from, to));
    updateAgencies(from, to).catch((error: unknown) => {
      setAgencies((list) => replaceAgencies(list, to, from));
      tellFailure(error, failureText);
    });
  }

  function goOn() {
    void trackEvent(session, { type: 'finishedAgencyStep', data: { agencyCount: agencies.length } });
    onContinue();
  }

  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          disabled={agencies.length === 0 || isLeaving}
          loading={isLeaving}
          onPress={goOn}
          onSkip={goOn}
          skipDisabled={agencies.length > 0 || isLeaving}
          skipLabel={t('notRepresented')}
          skipStyle="outline"
        />
      }
      buttonsPaddingBottom={isMobile ? 10 : 15}
      canGoBack
      contentAlign="top"
      paddingTop={115}
    >
      <StartStepHeading maxWidth={320} title={t('agencyQuestion')} />
      <View style={styles.agencies}>
        <EditableAgencies
          agencies={agencies}
          onAdd={(agency) => replace([], [agency], t('unableToAddAgency'))}
          onRemove={(slug) =>
            replace(
              agencies.filter((agency) => agency.slug === slug),
              [],
              t('unableToRemoveAgency'),
            )
          }
        />
      </View>
      <View style={styles.room} />
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({
  agencies: { zIndex: 1, marginTop: 40 },
  room: { height: RESULTS_HEIGHT },
});
