import { slugFrom } from '@/core/texts/strings';

import type { Profile, ProfileAccount } from './profile';
import { isValidProfileSlug } from './profileSlug';

interface SlugOwner {
  readonly profile: Pick<Profile, 'slug'>;
  readonly account: Pick<ProfileAccount, 'oldSlug'>;
}

/** Whether the set-up of a website begins with a new slug: one can be chosen once. */
export function mayChooseProfileSlug({ profile, account }: SlugOwner): boolean {
  return !account.oldSlug && !/-magazine|-agency/.test(profile.slug);
}

/** The slug that goes with a name. Some names give none, such as those in other scripts: these members keep theirs. */
export function suggestProfileSlug({ fullName, slug }: Pick<Profile, 'fullName' | 'slug'>): string {
  const wanted = slugFrom(fullName);
  return isValidProfileSlug(wanted) && /^[a-z0-9-]+$/.test(wanted) ? wanted : slug;
}
