import isDeepEqual from 'fast-deep-equal';

/** What a field owes to the others. */
interface FieldRule<TValue, TGiven, TField> {
  /** Whether it is asked for at all. */
  readonly when?: (given: TGiven) => boolean;
  /** Whether a choice is among those to choose from; of several, only the others stay. */
  readonly offers?: (choice: Choice<TValue>, given: TGiven) => boolean;
  /** Its answer was given about these: once one of them changes, it has to be given anew. */
  readonly about?: readonly TField[];
  /** What it holds without an answer: null, unless said otherwise. */
  readonly empty?: TValue;
  /** It isn't only this form's: where nobody is asked for it, it stays as it is. */
  readonly stays?: boolean;
}

type Choice<TValue> = NonNullable<TValue> extends readonly (infer TItem)[] ? TItem : NonNullable<TValue>;

/**
 * The fields of a record that depend on others, in the order in which they are asked. What shows, what is checked and what
 * is sent all follow from them.
 */
export type FieldRules<TRecord, TGiven = TRecord> = {
  readonly [TField in keyof TRecord]?: FieldRule<TRecord[TField], TGiven, keyof TRecord>;
};

type AnyRecord = Readonly<Record<string, unknown>>;
type AnyRule = FieldRule<unknown, AnyRecord, string>;

/** Whether a field is to be shown and checked, given the others. */
export function isFieldAsked<TRecord, TGiven>(
  rules: FieldRules<TRecord, TGiven>,
  field: keyof TRecord,
  given: TGiven,
): boolean {
  return rules[field]?.when?.(given) ?? true;
}

/**
 * Completes the changes of a record, or of one to be made, with what they make pointless: that is sent as cleared, so that
 * nobody remembers it. What nobody asks for and was empty or pointless before is left out.
 */
export function getFieldChanges<TRecord extends TGiven, TGiven, TChanges extends Partial<TRecord>>(
  rules: FieldRules<TRecord, TGiven>,
  record: TRecord | null,
  changes: TChanges,
): TChanges & Partial<TRecord> {
  const before: AnyRecord = { ...record };
  const after: Record<string, unknown> = { ...record, ...changes };
  const sent: Record<string, unknown> = { ...changes };
  const hasChanged = (field: string) => !isDeepEqual(before[field] ?? null, after[field] ?? null);

  for (const [field, rule] of Object.entries(rules as Readonly<Record<string, AnyRule>>)) {
    const { when = () => true, about = [], stays } = rule;
    const isAsked = when(after);
    const wasBlank = record !== null && (before[field] ?? null) === null;
    const wasPointless = record !== null && !isAsked && !when(before);
    const empty = stays || wasBlank || wasPointless ? before[field] : (rule.empty ?? null);
    const isOutdated = !Object.hasOwn(changes, field) && about.some(hasChanged);
    after[field] = isAsked && !isOutdated ? getOffered(rule, after[field], after) : empty;
    if (!isAsked && !hasChanged(field)) delete sent[field];
    else if (hasChanged(field)) sent[field] = after[field];
  }
  return sent as TChanges & Partial<TRecord>;
}

function getOffered({ offers, empty = null }: AnyRule, value: unknown, given: AnyRecord): unknown {
  if (!offers || value === null || value === undefined) return value;
  const isOffered = (choice: unknown) => offers(choice as Choice<unknown>, given);
  if (Array.isArray(value)) return value.filter(isOffered);
  return isOffered(value) ? value : empty;
}
