import { config } from '@/core/settings/config';

/** The parts of a path of the web app, or of a whole address; null for what can't be read. */
export function readWebPath(path: unknown): URL | null {
  if (typeof path !== 'string') return null;
  try {
    return new URL(path, config.appUrl);
  } catch {
    return null;
  }
}
