import { config } from '@/core/settings/config';

/** The parts of a path that came with a notification; null for one that can't be read. */
export function readWebPath(path: unknown): URL | null {
  if (typeof path !== 'string') return null;
  try {
    return new URL(path, config.appUrl);
  } catch {
    return null;
  }
}
