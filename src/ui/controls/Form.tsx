import {
  createContext,
  type ReactNode,
  type Ref,
  type RefObject,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useState,
} from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { InvariantError, isRecord } from '@/core/errors';
import { useLatestRef } from '@/core/useLatestRef';
import { useNavDimensions } from '@/navigation/navDimensions';
import { ScrollContext, type ScrollHandle } from '@/ui/scrolling/ScrollContext';
import { scrollToMarkedInputs } from '@/ui/scrolling/scrollToMarkedInputs';

import { FormErrorAnnouncement } from './FormErrorAnnouncement';
import { type FormElement, FormStore, type FormValues, getInputRef } from './formStore';
import { OpenParts, OpenPartsContext, useSendWhole } from './openParts';

export type { FormElement, FormValues };

/** Field name to `true` or a message. */
export type FormErrors = Readonly<Record<string, unknown>>;

interface FormContextValue {
  readonly values: FormValues;
  readonly setValue: (name: string, value: unknown) => void;
  readonly errors: FormErrors;
  readonly inputRefs: Record<string, RefObject<FormElement | null>>;
  readonly formSubmit: () => void;
  readonly turnOff: FormStore['turnOff'];
}

export interface FormInputProps {
  readonly name: string;
  readonly defaultValue: unknown;
  readonly error: unknown;
  readonly inputRef: RefObject<FormElement | null>;
  /** Takes the value itself or a change event that carries a text. */
  readonly onChange: (change: unknown) => void;
}

export interface FormHandle {
  readonly formSubmit: () => void;
}

export interface FormProps<Values extends object = FormValues> {
  /**
   * Judges the values, and saves the changes: only the fields that differ from what the form was filled with, null where one
   * was emptied. A record with keys marks these fields; anything else clears all marks, and nothing at all says that the values
   * were taken.
   */
  readonly onSubmit: (values: Values, changes: Partial<Values>) => unknown;
  readonly defaultValues?: Partial<Values> | (() => Partial<Values>) | null;
  /** `isRestored` when nobody has touched it yet, and an earlier visit's changes stand in it again. */
  readonly onChange?: (values: Values, isRestored?: boolean) => void;
  /** Set while the button that sends the Form is off: the return key sends nothing either. */
  readonly disabled?: boolean;
  /**
   * Keeps what was written on the device under this name, such as `call/7`, until `onSubmit` has given no error. `onChange`
   * is told of what stands there again.
   */
  readonly unsentAs?: string;
  /** Fields that hold several texts: of what is kept, each gives way only where it was itself changed elsewhere. */
  readonly dividedFields?: readonly string[];
  readonly formRef?: Ref<FormHandle>;
  readonly scrollRef?: RefObject<Pick<ScrollHandle, 'scrollToNode'> | null>;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

export const FormContext = createContext<FormContextValue | null>(null);

const noErrors: FormErrors = {};

/** Holds the values of the inputs inside it, sends them, and marks those that were refused. */
export function Form<Values extends object = FormValues>(props: FormProps<Values>) {
  const { onSubmit, defaultValues, onChange, disabled = false, unsentAs } = props;
  const { formRef, scrollRef, style, children } = props;
  const [store] = useState(() => new FormStore(defaultValues ?? undefined, unsentAs, props.dividedFields));
  const [ownParts] = useState(() => new OpenParts());
  const parts = use(OpenPartsContext) ?? ownParts; // a button outside the Form shows that it waits
  const [errors, setErrors] = useState(noErrors);
  const [failure, setFailure] = useState<{ readonly error: unknown } | null>(null);
  const scrollContext = use(ScrollContext);
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  if (failure) throw failure.error;

  const tellRestored = useEffectEvent(() => {
    if (store.hasRestored) onChange?.(store.values as Values, true);
  });
  useEffect(() => tellRestored(), []);

  const submit = async () => {
    const sent = { ...store.values };
    const result = await onSubmit(store.values as Values, store.getChanges() as Partial<Values>);
    if (!result) store.markTaken(sent);
    const marks = getErrors(result);
    const scrolls = scrollToMarkedInputs(Object.keys(marks), store.inputRefs, {
      scrollHandle: (scrollRef ?? scrollContext?.scrollHandleRef)?.current,
      top: insets.top + topNavHeight + subnavHeight,
    });
    store.setScrolls(scrolls);
    setErrors(marks);
  };
  const sendWhole = useSendWhole(parts, submit);
  const send = () => {
    store.sendOnce(sendWhole).catch((error: unknown) => setFailure({ error }));
  };
  // They keep their identity: what changes around the Form draws none of its inputs anew.
  const latestRef = useLatestRef({ onChange, disabled, send });
  const [{ setValue, formSubmit }] = useState(() => ({
    setValue: (name: string, value: unknown) => {
      store.setValue(name, value);
      latestRef.current.onChange?.(store.values as Values);
    },
    formSubmit: () => {
      if (!latestRef.current.disabled && !store.isOff()) latestRef.current.send();
    },
  }));
  const { values, inputRefs, turnOff } = store;

  return (
    <FormContext value={{ values, setValue, errors, inputRefs, formSubmit, turnOff }}>
      <OpenPartsContext value={parts}>
        <NativeForm onSubmit={send} ref={formRef} style={style}>
          {children}
          <FormErrorAnnouncement errors={errors} />
        </NativeForm>
      </OpenPartsContext>
    </FormContext>
  );
}

interface NativeFormProps {
  readonly onSubmit: () => void;
  readonly ref?: Ref<FormHandle>;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

export function NativeForm({ onSubmit, ref, style, children }: NativeFormProps) {
  useImperativeHandle(ref, () => ({ formSubmit: () => onSubmit() }));
  return <View style={style}>{children}</View>;
}

/** Binds an input to the Form around it; null outside a Form and without a name. */
export function useFormInput(
  name: string | null | undefined,
  onChange?: (change: never) => void,
): FormInputProps | null {
  const form = use(FormContext);
  if (!form || !name) return null;

  const { values, setValue, errors, inputRefs } = form;
  return {
    name,
    defaultValue: Object.hasOwn(values, name) ? values[name] : undefined,
    error: Object.hasOwn(errors, name) ? errors[name] : undefined,
    inputRef: getInputRef(inputRefs, name),
    onChange: (change) => {
      setValue(name, nullifyEmpty(getValueFromOnChange(change)));
      onChange?.(change as never);
    },
  };
}

/** Sends the Form around the calling control. While the control is disabled, the return key sends nothing either. */
export function useFormSubmit({ disabled = false }: { readonly disabled?: boolean } = {}): () => void {
  const form = use(FormContext);
  if (!form) throw new InvariantError('Invariant violation: no form context found.');
  const { formSubmit, turnOff } = form;
  // With the drawing itself: a quick press on a button that is on again must count.
  useLayoutEffect(() => (disabled ? turnOff() : undefined), [disabled, turnOff]);
  return formSubmit;
}

interface CustomInputProps {
  readonly name: string;
  /** Told of each change beside the Form. */
  readonly onChange?: (change: never) => void;
  readonly children: (inputProps: FormInputProps) => ReactNode;
}

/** Binds any control to the Form around it. */
export function CustomInput({ name, onChange, children }: CustomInputProps) {
  const inputProps = useFormInput(name, onChange);
  if (!use(FormContext))
    throw new InvariantError('Invariant violation: cannot use CustomInput outside of Form');
  if (!inputProps) throw new InvariantError('Invariant violation: no input props for CustomInput');
  return children(inputProps);
}

export function getValueFromOnChange(change: unknown): unknown {
  if (!isRecord(change)) return change;
  if (isRecord(change.nativeEvent) && typeof change.nativeEvent.text === 'string')
    return change.nativeEvent.text;
  return isRecord(change.target) && 'value' in change.target ? change.target.value : change;
}

export function nullifyEmpty(value: unknown): unknown {
  return value === '' ? null : value;
}

function getErrors(result: unknown): FormErrors {
  if (!isRecord(result) || result instanceof Error) return noErrors;
  const marks = Object.entries(result).filter(([, mark]) => mark);
  return marks.length ? Object.fromEntries(marks) : noErrors;
}
