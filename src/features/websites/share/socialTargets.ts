import type { ComponentType } from 'react';

import { InvariantError } from '@/core/errors';
import type { TextKey } from '@/core/texts/translations';
import type { IconProps } from '@/ui/icons/iconProps';
import { InstagramShareIcon } from '@/ui/icons/InstagramShareIcon';
import { TikTokShareIcon } from '@/ui/icons/TikTokShareIcon';
import { TwitterShareIcon } from '@/ui/icons/TwitterShareIcon';
import { YouTubeShareIcon } from '@/ui/icons/YouTubeShareIcon';
import type { ImageAssetName } from '@/ui/media/imageAssets';

interface SocialTarget {
  readonly picture: ImageAssetName;
  readonly icon: ComponentType<Pick<IconProps, 'size'>>;
  readonly label: TextKey;
  /** Where the member changes their profile. */
  readonly url: string;
  /** How the address gets there. Every second piece names something to press. */
  readonly steps: readonly string[];
}

const socialTargets = {
  instagram: {
    picture: 'shareInstagramLaunch',
    icon: InstagramShareIcon,
    label: 'instagram',
    url: 'https://www.instagram.com/accounts/edit/',
    steps: [
      'Copy your website URL, go to ',
      'Edit Profile',
      ', and paste it into the ',
      'Website',
      ' field.',
    ],
  },
  tiktok: {
    picture: 'shareTikTokLaunch',
    icon: TikTokShareIcon,
    label: 'tiktok',
    url: 'https://www.tiktok.com/',
    steps: [
      'Copy your website URL, go your TikTok profile, click on ',
      'Manage Account',
      ', click on ',
      'Edit profile',
      ', and paste your website URL into the ',
      'Website',
      ' field, then click ',
      'Save',
      '.',
    ],
  },
  youtube: {
    picture: 'shareYouTubeLaunch',
    icon: YouTubeShareIcon,
    label: 'youtube',
    url: 'https://www.youtube.com/',
    steps: [
      'Copy your website URL, go to your YouTube channel, click on ',
      'Customize Channel',
      ', then click on ',
      'Basic info',
      ', and under ',
      'Links',
      ', add a link title and paste your website URL into the ',
      'URL',
      ' field, then click ',
      'Publish',
      '.',
    ],
  },
  twitter: {
    picture: 'shareTwitterLaunch',
    icon: TwitterShareIcon,
    label: 'twitter',
    url: 'https://twitter.com/settings/profile',
    steps: [
      'Copy your website URL, go to your Twitter profile, click on URL, go to your profile, click on ',
      'Edit Profile',
      ', and paste your website URL into the ',
      'Website',
      ' field.',
    ],
  },
} as const satisfies Readonly<Record<string, SocialTarget>>;

export type SocialTargetType = keyof typeof socialTargets;

export const SOCIAL_TARGET_TYPES = Object.keys(socialTargets) as SocialTargetType[];

export function getSocialTarget(type: SocialTargetType): SocialTarget {
  if (!Object.hasOwn(socialTargets, type)) throw new InvariantError(`Unknown share type: ${type}`);
  return socialTargets[type];
}
