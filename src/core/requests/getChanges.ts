import isDeepEqual from 'fast-deep-equal';

/**
 * The fields that differ from what stood there before, with null for an emptied one: all that a form may write over what is
 * stored by now. Fields that say something only together, such as an amount and its currency, are a group, and come together.
 */
export function getChanges<TRecord extends object>(
  before: object,
  after: TRecord,
  groups: readonly (readonly (keyof TRecord)[])[] = [],
): Partial<TRecord> {
  const [known, current] = [before, after] as Record<PropertyKey, unknown>[];
  const isChanged = (field: PropertyKey) =>
    !isDeepEqual(simplify(known?.[field]), simplify(current?.[field]));
  const fields = new Set<PropertyKey>(Object.keys(after).filter(isChanged));
  for (const group of groups)
    if (group.some((field) => fields.has(field))) group.forEach((field) => fields.add(field));
  return Object.fromEntries(
    [...fields].map((field) => [field, current?.[field] ?? null]),
  ) as Partial<TRecord>;
}

/** Nothing is nothing, however it was left out. */
const simplify = (value: unknown) => (value === '' ? null : (value ?? null));
