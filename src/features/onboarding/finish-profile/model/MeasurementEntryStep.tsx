import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Measurements } from '@/domain/measurements/measurements';
import { MeasurementEditForm } from '@/features/model-card/measurements/MeasurementEditForm';
import type { MeasurementEntry } from '@/features/model-card/measurements/measurementEntries';
import { UnitSystemPill } from '@/features/model-card/measurements/UnitSystemPill';
import type { FormHandle } from '@/ui/controls/Form';
import { useAction } from '@/ui/dialogs/useAction';
import { useKeyboardShowing } from '@/ui/scrolling/KeyboardSpacer';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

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
  const draft = useMeasurementsDraft(session);
  const { measurements, pending, unitSystem } = draft;
  const [isSaving, run] = useAction(t('unableToUpdateMeasurements'));
  const isTyping = useKeyboardShowing();
  const isBusy = isSaving || isLeaving;
  const formRef = useRef<FormHandle>(null);

  async function submit() {
    if (!isFilled(measurements) || isBusy) return;
    const isSaved = await run(async () => {
      if (pending) await draft.save(pending);
    });
    if (isSaved) onFinish(measurements);
  }

  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          disabled={!isFilled(measurements) || isBusy}
          loading={isBusy}
          onPress={() => formRef.current?.formSubmit()}
          onSkip={isTyping ? undefined : () => onFinish(draft.stored)}
          skipDisabled={isBusy}
        />
      }
      buttonsPaddingBottom="small"
      canGoBack
      contentAlign="top"
      isBusy={isBusy}
      paddingTop={100}
    >
      <StartStepHeading title={title} />
      <View style={styles.units}>
        <UnitSystemPill onChange={draft.changeUnitSystem} unitSystem={unitSystem} />
      </View>
      <View style={[styles.fields, { maxWidth }]}>
        <MeasurementEditForm
          fieldName={entry}
          formRef={formRef}
          gender={session.profile.gender}
          measurements={measurements}
          onChange={draft.add}
          onSubmit={() => void submit()}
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
