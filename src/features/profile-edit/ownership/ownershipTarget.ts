import { config } from '@/core/settings/config';
import { normalizeLoginTargetPath } from '@/features/auth/loginTarget';
import { isAsked, readText } from '@/navigation/readParams';

/** Where a mail's link leads on to once it has done its work; a new member's screens have names of their own. */
export function getOwnershipTarget(target: unknown): string {
  const text = readText(target);
  const path = text ? normalizeLoginTargetPath(text) : '';
  if (!path || path.includes('logged-out') || !URL.canParse(path, config.appUrl)) return path;

  const isSignup = isAsked(new URL(path, config.appUrl).searchParams.get('signup'));
  return isSignup ? path.replace('profile-dupe-list', 'profile-dupe-list-logged-out') : path;
}
