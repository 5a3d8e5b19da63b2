/**
 * What the app remembers of the service's records while it runs. Each feature declares its keys beside its records, and
 * its updaters write them; a key that nobody has written yet is not there.
 */
// oxlint-disable-next-line typescript/no-empty-interface, typescript/no-empty-object-type
export interface StoreState {}

export function getEmptyStoreState(): StoreState {
  return {};
}
