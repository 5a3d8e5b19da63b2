import { useState } from 'react';

import { getCallForWorkListRoute } from '@/navigation/routeHelpers';
import type { RouteRecord } from '@/navigation/routeNames';

/** Leads to a list of calls that loads anew the first time, and is there when the same link is followed again. */
export function useCallListRoute(
  params: { readonly q: string } | { readonly genre: string } | { readonly medium: string },
): RouteRecord {
  const [refreshKey] = useState(() => Date.now());
  return getCallForWorkListRoute({ ...params, refreshKey });
}
