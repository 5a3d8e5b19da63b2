import { useState } from 'react';

import type { JobPostPreferences } from '@/domain/jobs/jobPostRules';

import { EditablePreferences } from './EditablePreferences';

interface EditablePreferencesInputProps {
  readonly defaultValue: JobPostPreferences;
  /** Told all of them. */
  readonly onChange: (values: JobPostPreferences) => void;
}

/** The wishes as one field of a form. */
export function EditablePreferencesInput({ defaultValue, onChange }: EditablePreferencesInputProps) {
  const [values, setValues] = useState(defaultValue);
  return (
    <EditablePreferences
      onChange={(changes) => {
        const next = { ...values, ...changes };
        setValues(next);
        onChange(next);
      }}
      values={values}
    />
  );
}
