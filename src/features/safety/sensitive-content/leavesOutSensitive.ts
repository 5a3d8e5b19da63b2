import { isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';

interface SensitiveWorks {
  /** Of the viewer's own portfolio, or of one that they manage. */
  readonly areOwn?: boolean;
  /** The viewer chose to see such works, or follows genres that hold them. */
  readonly areWanted?: boolean;
}

/**
 * Whether a list or a search comes without its sensitive works. Their maker always gets them. Where the platform
 * forbids those of others, no choice, genre or link brings them.
 */
export function leavesOutSensitive({ areOwn = false, areWanted = false }: SensitiveWorks): boolean {
  return !areOwn && (isSensitiveContentProhibitedPlatform() || !areWanted);
}
