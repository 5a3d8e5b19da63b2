import {
  getDefaultMeasurementFormValues,
  type MeasurementFormValues,
  parseMeasurementsForSaving,
} from '@/domain/measurements/measurementForm';
import type { Measurements, UnitSystem } from '@/domain/measurements/measurements';
import { Form } from '@/ui/controls/Form';

import type { MeasurementEntry } from './measurementEntries';
import { MeasurementInputs } from './MeasurementInputs';

interface MeasurementEditFormProps {
  readonly fieldName: MeasurementEntry;
  readonly measurements: Measurements;
  readonly unitSystem: UnitSystem;
  readonly gender?: string | null;
  readonly autoFocus?: boolean;
  /** Told of the whole record after each change; the owner decides when to save. */
  readonly onChange: (measurements: Measurements) => void;
  readonly onSubmitEditing?: () => void;
}

/** One entry of a model card, without a modal around it. */
export function MeasurementEditForm(props: MeasurementEditFormProps) {
  const { fieldName, measurements, unitSystem, gender, autoFocus, onChange, onSubmitEditing } = props;
  const report = (values: MeasurementFormValues) =>
    onChange(parseMeasurementsForSaving(values, unitSystem, gender));

  return (
    <Form<MeasurementFormValues>
      defaultValues={() => getDefaultMeasurementFormValues(measurements, unitSystem)}
      key={unitSystem} // other units are other fields
      onChange={report}
      onSubmit={report}
    >
      <MeasurementInputs
        autoFocus={autoFocus}
        entry={fieldName}
        onSubmitEditing={onSubmitEditing}
        unitSystem={unitSystem}
      />
    </Form>
  );
}
