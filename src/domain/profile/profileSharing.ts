import { config } from '@/core/settings/config';
import type { ContentShareInfo } from '@/core/tracking/tracking';

import type { Profile } from './profile';
import { isProfilePublic } from './profileRules';

interface ProfileUrlOptions {
  readonly tab?: string | null;
}

export function getProfileUrl({ slug }: Pick<Profile, 'slug'>, { tab }: ProfileUrlOptions = {}): string {
  return `${config.appUrl}/${slug}${tab ? `?tab=${encodeURIComponent(tab)}` : ''}`;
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
