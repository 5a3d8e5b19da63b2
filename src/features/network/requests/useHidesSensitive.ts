import { isSensitiveContentGenre } from '@/core/vocabulary/genres';
import { leavesOutSensitive } from '@/features/safety/sensitive-content/leavesOutSensitive';
import { useSensitiveContentContext } from '@/features/safety/sensitive-content/SensitiveContentProvider';

/** Whether sensitive works, and who makes them, stand back in lists of people. */
export function useHidesSensitive(followedGenres: readonly string[] = []): boolean {
  const { alwaysShowSensitive } = useSensitiveContentContext();
  const areWanted = Boolean(alwaysShowSensitive) || followedGenres.some(isSensitiveContentGenre);
  return leavesOutSensitive({ areWanted });
}
