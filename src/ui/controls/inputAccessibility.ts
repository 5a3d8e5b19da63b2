import { use } from 'react';

import { t } from '@/core/texts/translations';

import { FieldLabelContext, useFieldLabel } from './fieldLabel';

/** Names a control after its field, and says what is wrong with it. */
export function useInputAccessibility(error: unknown, label?: string) {
  const fieldLabel = useFieldLabel();
  return { accessibilityLabel: label ?? fieldLabel, ...getErrorProps(error) };
}

/** The same for text fields: with a label of its own, Android would read that in place of the text. */
export function useTextFieldAccessibility(error: unknown, label?: string) {
  const { id, text } = use(FieldLabelContext);
  const name =
    label === undefined && id ? { accessibilityLabelledBy: id } : { accessibilityLabel: label ?? text };
  return { ...name, ...getErrorProps(error) };
}

export const getErrorText = (error: unknown) => (typeof error === 'string' ? error : t('checkField'));

function getErrorProps(error: unknown) {
  return {
    accessibilityHint: error ? getErrorText(error) : undefined,
    'aria-invalid': error ? true : undefined, // known to browsers only
  };
}
