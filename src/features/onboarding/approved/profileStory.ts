import type { RefObject } from 'react';
import type { View } from 'react-native';

import { config } from '@/core/settings/config';
import { captureView, isAppInstalled, shareToStory } from '@/platform/stories';

const BASE_WIDTH = 375;
const RATIO = 205 / 359;

/** As large as the picture may be, and never less than nothing: a split screen leaves little room. */
export function getProfileApprovedGraphicDimensions({ maxHeight }: { readonly maxHeight: number }) {
  const height = Math.max(1, Math.min(BASE_WIDTH / RATIO, maxHeight));
  return { width: height * RATIO, height };
}

export function canShareStory(): Promise<boolean> {
  return isAppInstalled('com.instagram.android');
}

interface StoryParams {
  readonly graphicRef: RefObject<View | null>;
  readonly url: string;
  readonly bgTopColor: string;
  readonly bgBottomColor: string;
}

export async function shareStory({ graphicRef, url, bgTopColor, bgBottomColor }: StoryParams): Promise<void> {
  const image = await captureView(graphicRef, { format: 'png', quality: 0.7 });
  await shareToStory({ image, appId: config.facebookAppId, top: bgTopColor, bottom: bgBottomColor, url });
}
