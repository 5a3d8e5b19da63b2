import { isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';
import { isSensitiveContentGenre } from '@/core/vocabulary/genres';
import { useSensitiveContentState } from '@/features/safety/sensitive-content/SensitiveContentProvider';

/** Whether sensitive works, and who makes them, stand back in lists of people. */
export function useHidesSensitive(followedGenres: readonly string[] = []): boolean {
  const { alwaysShowSensitive } = useSensitiveContentState();
  if (isSensitiveContentProhibitedPlatform()) return true;
  return !alwaysShowSensitive && !followedGenres.some((slug) => isSensitiveContentGenre(slug));
}
