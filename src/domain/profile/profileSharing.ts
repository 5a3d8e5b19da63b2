import { config } from '@/core/settings/config';
import type { ContentShareInfo } from '@/core/tracking/tracking';

import type { Profile } from './profile';
import { isProfilePublic } from './profileRules';

interface ProfileUrlOptions {
  readonly tab?: string | null;
  /** What an agency's page begins with, if not with its talents. */
  readonly section?: string | null;
}

export function getProfileUrl({ slug }: Pick<Profile, 'slug'>, options: ProfileUrlOptions = {}): string {
  const chosen = Object.entries(options).filter((entry): entry is [string, string] => Boolean(entry[1]));
  return `${config.appUrl}/${slug}${chosen.length > 0 ? `?${new URLSearchParams(chosen)}` : ''}`;
}

export function getProfileContentShareInfo(
  profile: Pick<Profile, 'slug' | 'fullName' | 'securityLevel' | 'admin'>,
  options?: ProfileUrlOptions,
): ContentShareInfo {
  return {
    contentType: 'portfolio',
    contentSlug: profile.slug,
    contentUrl: getProfileUrl(profile, options),
    contentTitle: profile.fullName.trim(),
    isPrivateContent: !isProfilePublic(profile),
  };
}
