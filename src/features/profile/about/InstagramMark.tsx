import { formatCount } from '@/core/texts/strings';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { InstagramIcon } from '@/ui/icons/InstagramIcon';

import { SocialButton } from './SocialButton';

interface InstagramMarkProps {
  readonly profile: Pick<Profile, 'social'>;
  readonly detail: Pick<ProfileDetail, 'instagramStatus'>;
  readonly url?: string | null;
  /** Of the sign, where no number follows it. */
  readonly width?: number;
}

/** Instagram, with how many follow there. */
export function InstagramMark({ profile, detail, url, width = 40 }: InstagramMarkProps) {
  const followerCount = profile.social?.instagramFollowerCount;
  return (
    <SocialButton
      broken={detail.instagramStatus === 'invalid'}
      icon={InstagramIcon}
      label={followerCount ? formatCount(followerCount, { cleaner: true }) : undefined}
      nofollow
      service="Instagram"
      url={url}
      width={followerCount ? 30 : width}
    />
  );
}
