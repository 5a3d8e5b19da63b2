import isDeepEqual from 'fast-deep-equal';

/** Whether two ways to fill a field in say the same. */
export type IsSame<TFields> = (a: TFields[keyof TFields], b: TFields[keyof TFields]) => boolean;

/**
 * What open fields show once their record was read again: those that the member left as they stood `before` follow what is
 * stored by now, and what was changed here stays.
 */
export function followStored<TFields extends object>(
  shown: TFields,
  before: TFields,
  stored: TFields,
  isSame: IsSame<TFields> = isDeepEqual,
): TFields {
  const names = Object.keys(stored) as (keyof TFields)[];
  const changed = names.filter((name) => !isSame(shown[name], before[name]));
  return { ...stored, ...Object.fromEntries(changed.map((name) => [name, shown[name]])) };
}
