import type { Ref } from 'react';

import { type FormInputProps, useFormInput } from './Form';

/** What every input takes that a Form can bind. */
export interface BoundInputProps<Value, Element> {
  /** Binds the input to the Form around it. */
  readonly name?: string | null;
  readonly defaultValue?: unknown;
  readonly error?: unknown;
  readonly inputRef?: Ref<Element>;
  /** In place of the Form, which is not told; a text field tells both. */
  readonly onChange?: (value: Value) => void;
}

/** An input's side of the Form around it. What the caller gives wins, its `onChange` included. */
export function useBoundInput<Value, Element>(props: BoundInputProps<Value, Element>) {
  const binding = useFormInput(props.name);
  return { ...getSharedProps(props, binding), onChange: props.onChange ?? binding?.onChange };
}

/** The same for text fields, whose callers are told beside the Form. */
export function useBoundTextInput<Element>(props: BoundInputProps<string, Element>) {
  const binding = useFormInput(props.name, props.onChange);
  return { ...getSharedProps(props, binding), onChange: binding?.onChange ?? props.onChange };
}

function getSharedProps<Value, Element>(
  own: BoundInputProps<Value, Element>,
  binding: FormInputProps | null,
) {
  return {
    defaultValue: own.defaultValue === undefined ? binding?.defaultValue : own.defaultValue,
    error: own.error === undefined ? binding?.error : own.error,
    inputRef: own.inputRef ?? (binding?.inputRef as Ref<Element> | undefined),
  };
}
