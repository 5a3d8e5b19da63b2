import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { createQueue } from '@/core/requests/createQueue';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { trackEvent } from '@/core/tracking/tracking';
import { EditableAgencies } from '@/features/add-work/credits/EditableAgencies';
import { addProfileToAgency, removeProfileFromAgency } from '@/features/profile/creditedProfileApi';
import type { Profile } from '@/features/profile/profile';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { useTheme } from '@/ui/theme/themes';

import type { FinishProfileStepProps } from './stepProps';

/** The results of the search open below the field. */
const RESULTS_HEIGHT = 400;

export function AgencyStep({ session, isLeaving, onContinue }: FinishProfileStepProps) {
  const { slug: profileSlug } = session.profile;
  const { isMobile } = useTheme();
  const apiClient = useApiClient();
  const [agencies, setAgencies] = useState(session.profile.agencies ?? []);
  // Adding and taking away the same agency must reach the service in this order.
  const [inOrder] = useState(createQueue);

  const addToList = (agency: Profile) => setAgencies((list) => [...list, agency]);
  const takeFromList = (slug: string) => setAgencies((list) => list.filter((one) => one.slug !== slug));
  const tell = (error: unknown, message: string) => {
    reportError(error);
    void showAlertDialog({ title: t('somethingWentWrong'), message });
  };

  function add(agency: Profile) {
    addToList(agency);
    inOrder(() => addProfileToAgency(apiClient, { agencySlug: agency.slug, profileSlug })).catch(
      (error: unknown) => {
        takeFromList(agency.slug);
        tell(error, t('unableToAddAgency'));
      },
    );
  }

  function remove(agencySlug: string) {
    const agency = agencies.find(({ slug }) => slug === agencySlug);
    if (!agency) return;
    takeFromList(agencySlug);
    inOrder(() => removeProfileFromAgency(apiClient, { agencySlug, profileSlug })).catch((error: unknown) => {
      addToList(agency);
      tell(error, t('unableToRemoveAgency'));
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
        <EditableAgencies agencies={agencies} onAdd={add} onRemove={remove} />
      </View>
      <View style={styles.room} />
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({
  agencies: { zIndex: 1, marginTop: 40 },
  room: { height: RESULTS_HEIGHT },
});
