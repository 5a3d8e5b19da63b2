import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Measurements } from '@/domain/measurements/measurements';
import { MeasurementEditForm } from '@/features/model-card/measurements/MeasurementEditForm';
import type { MeasurementEntry } from '@/features/model-card/measurements/measurementEntries';
import { UnitSystemPill } from '@/features/model-card/measurements/UnitSystemPill';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { useKeyboardShowing } from '@/ui/theme/KeyboardSpacer';
import { useTheme } from '@/ui/theme/themes';

import { useStepSave } from '../useStepSave';
import { useMeasurementsDraft } from './useMeasurementsDraft';

interface MeasurementEntryStepProps {
  readonly session: LoggedInSession;
  readonly entry: MeasurementEntry;
  readonly title: string;
  readonly maxWidth: number;
  readonly isLeaving: boolean;
  readonly isFilled: (measurements: Measurements) => boolean;
  /** Gets what the model card has now. */
  readonly onFinish: (measurements: Measurements) => void;
}

/** Asks for one entry of the model card. "Later" drops what was typed. */
export function MeasurementEntryStep(props: MeasurementEntryStepProps) {
  const { session, entry, title, maxWidth, isLeaving, isFilled, onFinish } = props;
  const { isMobile } = useTheme();
  const { measurements, saved, pending, setPending, save, unitSystem, changeUnitSystem } =
    useMeasurementsDraft(session);
  const step = useStepSave(() => onFinish(measurements));
  const isTyping = useKeyboardShowing();
  const isBusy = step.isSaving || isLeaving;

  function submit() {
    if (!isFilled(measurements) || isBusy) return;
    const send = async () => {
      if (pending) await save(pending);
    };
    void step.save(send, t('unableToUpdateMeasurements'));
  }

  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          disabled={!isFilled(measurements) || isBusy}
          loading={isBusy}
          onPress={submit}
          onSkip={isTyping ? undefined : () => onFinish(saved)}
          skipDisabled={isBusy}
        />
      }
      buttonsPaddingBottom={isMobile ? 5 : 15}
      canGoBack
      contentAlign="top"
      paddingTop={100}
      scrollToFocusedInput={entry === 'heightInches'}
    >
      <StartStepHeading title={title} />
      <View style={styles.units}>
        <UnitSystemPill onChange={changeUnitSystem} unitSystem={unitSystem} />
      </View>
      <View style={[styles.fields, { maxWidth }]}>
        <MeasurementEditForm
          fieldName={entry}
          gender={session.profile.gender}
          measurements={measurements}
          onChange={setPending}
          onSubmitEditing={submit}
          unitSystem={unitSystem}
        />
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({
  units: { alignItems: 'center', marginVertical: 20 },
  fields: { width: '100%', alignSelf: 'center' },
});
