import { useSensitiveContentContext } from '@/features/safety/sensitive-content/SensitiveContentProvider';

/** Tells apart the lists of those who always see sensitive works from those of everybody else. */
export function useSensitivityWord(): 'sensitive' | 'non-sensitive' {
  return useSensitiveContentContext().alwaysShowSensitive ? 'sensitive' : 'non-sensitive';
}
