import { slugFrom } from '@/core/texts/strings';

import type { Profile } from './profile';
import { isValidProfileSlug } from './profileSlug';

/** The slug that goes with a name. Some names give none, such as those in other scripts: these members keep theirs. */
export function suggestProfileSlug({ fullName, slug }: Pick<Profile, 'fullName' | 'slug'>): string {
  const wanted = slugFrom(fullName);
  return isValidProfileSlug(wanted) && /^[a-z0-9-]+$/.test(wanted) ? wanted : slug;
}
