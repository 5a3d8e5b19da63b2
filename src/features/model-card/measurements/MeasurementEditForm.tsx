import { type Ref, useState } from 'react';

import {
  getDefaultMeasurementFormValues,
  getMeasurementChanges,
  type MeasurementFormValues,
  parseMeasurementsForSaving,
} from '@/domain/measurements/measurementForm';
import type { Measurements, UnitSystem } from '@/domain/measurements/measurements';
import { Form, type FormHandle } from '@/ui/controls/Form';

import { getMeasureMarks, type MeasurementEntry } from './measurementEntries';
import { MeasurementInputs } from './MeasurementInputs';

interface MeasurementEditFormProps {
  readonly fieldName: MeasurementEntry;
  readonly measurements: Measurements;
  readonly unitSystem: UnitSystem;
  readonly gender?: string | null;
  readonly autoFocus?: boolean;
  /** Told of what differs from `measurements` after each change; the owner decides when to save. */
  readonly onChange: (changes: Partial<Measurements>) => void;
  readonly formRef: Ref<FormHandle>;
  /** The form was sent, with measures that a body can have. */
  readonly onSubmit: () => void;
}

/** One entry of a model card, without a modal around it. */
export function MeasurementEditForm(props: MeasurementEditFormProps) {
  return <EntryForm {...props} key={props.unitSystem} />; // other units are other fields
}

function EntryForm(props: MeasurementEditFormProps) {
  const { fieldName, unitSystem, gender, autoFocus, formRef, onChange, onSubmit } = props;
  /** What stands in the form, whatever is read meanwhile. */
  const [measurements, setMeasurements] = useState(props.measurements);
  const parse = (values: MeasurementFormValues) => parseMeasurementsForSaving(values, unitSystem, gender);

  return (
    <Form<MeasurementFormValues>
      defaultValues={() => getDefaultMeasurementFormValues(measurements, unitSystem)}
      formRef={formRef}
      onChange={(values) => {
        const changes = getMeasurementChanges({ measurements, values, unitSystem, gender });
        setMeasurements({ ...measurements, ...changes });
        onChange(changes);
      }}
      onSubmit={(values) => getMeasureMarks(fieldName, parse(values)) ?? onSubmit()}
    >
      <MeasurementInputs autoFocus={autoFocus} entry={fieldName} unitSystem={unitSystem} />
    </Form>
  );
}
