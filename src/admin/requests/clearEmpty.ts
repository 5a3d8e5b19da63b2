/** The object without the fields that say nothing: null, false, 0 and empty texts. */
export function clearEmpty<T extends object>(values: T): Partial<T> {
  return Object.fromEntries(Object.entries(values).filter(([, value]) => Boolean(value))) as Partial<T>;
}
