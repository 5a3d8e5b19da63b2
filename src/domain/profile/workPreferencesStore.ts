import type { StoreState } from '@/core/store/storeState';

import type { WorkPreferenceSettings } from './workPreferences';

/** Shows what a member is open to, as the service has it now. */
export function addWorkPreferencesToStoreState(
  { workPreferencesBySlug }: Pick<StoreState, 'workPreferencesBySlug'>,
  slug: string,
  settings: WorkPreferenceSettings,
): Pick<StoreState, 'workPreferencesBySlug'> {
  return { workPreferencesBySlug: { ...workPreferencesBySlug, [slug]: settings } };
}
