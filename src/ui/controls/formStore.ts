import isDeepEqual from 'fast-deep-equal';
import { createRef, type RefObject } from 'react';
import type { TextInput, View } from 'react-native';

import { getChanges } from '@/core/requests/getChanges';

import { keepChanges, restoreChanges } from './unsentChanges';

export type FormValues = Record<string, unknown>;

/** The outermost element of an input: a text field or a box. */
export type FormElement = TextInput & View;

/** What a Form knows for as long as it lives; none of it redraws anything. */
export class FormStore {
  readonly values: FormValues;
  /** Whether an earlier visit left changes that stand in it again. */
  readonly hasRestored: boolean = false;
  readonly inputRefs = Object.create(null) as Record<string, RefObject<FormElement | null>>;
  #isSending = false;
  #buttonsOff = 0;
  #scrollTimers: readonly ReturnType<typeof setTimeout>[] = [];

  /** What the form was filled with, or what was taken of it last. */
  #defaultValues: FormValues;
  readonly #unsentAs: string | undefined;

  constructor(defaultValues?: object | (() => object), unsentAs?: string, dividedFields?: readonly string[]) {
    this.#defaultValues = {
      ...(typeof defaultValues === 'function' ? (defaultValues as () => object)() : defaultValues),
    };
    this.#unsentAs = unsentAs;
    this.values = unsentAs
      ? restoreChanges(unsentAs, this.#defaultValues, dividedFields)
      : { ...this.#defaultValues };
    this.hasRestored = !isDeepEqual(this.values, this.#defaultValues);
  }

  setValue(name: string, value: unknown) {
    this.endScrolls();
    this.values[name] = value;
    if (this.#unsentAs) keepChanges(this.#unsentAs, this.#defaultValues, this.values);
  }

  getChanges(): FormValues {
    return getChanges(this.#defaultValues, this.values);
  }

  /** What was changed since they were sent, also back to what was there before, is a change of these. */
  markTaken(values: FormValues) {
    this.#defaultValues = values;
    if (this.#unsentAs) keepChanges(this.#unsentAs, values, this.values);
  }

  /** The scrolls to refused inputs that are still to come. */
  setScrolls(timers: readonly ReturnType<typeof setTimeout>[]) {
    this.#scrollTimers = timers;
  }

  /** Who writes or sends again has gone on: content that moves under a finger takes the press away from its button. */
  private endScrolls() {
    this.#scrollTimers.forEach(clearTimeout);
  }

  /** For a submit button, while it is off; gives the way back. */
  readonly turnOff = () => {
    this.#buttonsOff += 1;
    return () => void (this.#buttonsOff -= 1);
  };

  isOff() {
    return this.#buttonsOff > 0;
  }

  /** Whoever presses again while the values are on their way sends nothing. */
  async sendOnce(send: () => Promise<unknown>) {
    if (this.#isSending) return;
    this.endScrolls();
    this.#isSending = true;
    try {
      await send();
    } finally {
      this.#isSending = false;
    }
  }
}

/** Inputs of one name share a reference; it outlives them. */
export function getInputRef(inputRefs: FormStore['inputRefs'], name: string) {
  return (inputRefs[name] ??= createRef<FormElement>());
}
