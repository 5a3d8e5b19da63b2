import { useState } from 'react';

import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import {
  getDefaultMeasurementFormValues,
  getMeasurementChanges,
  type MeasurementFormValues,
  parseMeasurementsForSaving,
} from '@/domain/measurements/measurementForm';
import type { Measurements, UnitSystem } from '@/domain/measurements/measurements';
import { FormModal } from '@/ui/dialogs/FormModal';

import { getEntryLabel, getMeasureMarks, type MeasurementEntry } from './measurementEntries';
import { MeasurementInputs } from './MeasurementInputs';

interface MeasurementEditFormModalProps {
  readonly entry: MeasurementEntry;
  readonly gender: string | null | undefined;
  readonly measurements: Measurements;
  readonly unitSystem: UnitSystem;
  readonly submitLabel?: string;
  /** The form waits for it, and shows its failure. */
  readonly onSave: (changes: Partial<Measurements>) => unknown;
  readonly onClose: () => void;
}

export function MeasurementEditFormModal(props: MeasurementEditFormModalProps) {
  const { entry, gender, unitSystem, submitLabel = t('save'), onSave, onClose } = props;
  const [measurements] = useState(props.measurements); // they may be read again meanwhile
  const [submitState, send] = useSubmitRequest();

  function submit(values: MeasurementFormValues) {
    const record = parseMeasurementsForSaving(values, unitSystem, gender);
    const changes = getMeasurementChanges({ measurements, values, unitSystem, gender });
    return getMeasureMarks(entry, record) ?? send(async () => onSave(changes));
  }

  return (
    <FormModal<MeasurementFormValues>
      defaultValues={() => getDefaultMeasurementFormValues(measurements, unitSystem)}
      onClose={onClose}
      onSubmit={submit}
      submitLabel={submitLabel}
      submitState={submitState}
      title={getEntryLabel(entry, gender)}
    >
      <MeasurementInputs autoFocus entry={entry} unitSystem={unitSystem} />
    </FormModal>
  );
}
