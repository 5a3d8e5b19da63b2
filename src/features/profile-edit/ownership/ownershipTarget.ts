import { normalizeLoginTargetPath } from '@/member/login/loginTarget';
import { readWebPath } from '@/navigation/paths/readWebPath';
import { isAsked, readText } from '@/navigation/readParams';

/** Where a mail's link leads on to once it has done its work; a new member's screens have names of their own. */
export function getOwnershipTarget(target: unknown): string {
  const text = readText(target);
  const path = text ? normalizeLoginTargetPath(text) : '';
  if (path.includes('logged-out')) return path;

  const isSignup = isAsked(readWebPath(path)?.searchParams.get('signup'));
  return isSignup ? path.replace('profile-dupe-list', 'profile-dupe-list-logged-out') : path;
}
