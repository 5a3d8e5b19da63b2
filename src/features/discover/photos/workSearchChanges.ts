import {
  ADMIN_WORK_SEARCH_KEYS,
  getWorkSearchFilterKeys,
  parseWorkSearchParams,
  type WorkSearchParams,
} from '@/features/photos/workSearchParams';

type Values = Readonly<Record<string, unknown>>;

/** What an edited form changes of a search. What is as ever needs no place in the route: it goes, or never comes. */
export function getSearchChanges(
  values: Values,
  { current, defaults }: { readonly current: WorkSearchParams; readonly defaults: WorkSearchParams },
): WorkSearchParams {
  const changes = Object.entries(parseWorkSearchParams(values)).flatMap(([name, value]) => {
    if (value !== (defaults as Values)[name]) return [[name, value]];
    return (current as Values)[name] === undefined ? [] : [[name, undefined]];
  });
  return Object.fromEntries(changes) as WorkSearchParams;
}

/** Leaves what is looked for, and takes away how. */
export function getClearedFilters(params: WorkSearchParams): WorkSearchParams {
  return Object.fromEntries(getWorkSearchFilterKeys(params).map((name) => [name, undefined]));
}

/** Names the settings that only staff can make; null where there are none. */
export function getAdminLabel(params: WorkSearchParams): string | null {
  const set = ADMIN_WORK_SEARCH_KEYS.filter((name) => params[name] !== undefined && params[name] !== null);
  if (set.length === 0) return null;
  return set.map((name) => `${name}: ${name === 'imageUrl' ? '...' : String(params[name])}`).join(', ');
}
