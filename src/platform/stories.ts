import type { RefObject } from 'react';
import type { View } from 'react-native';
import Share, { Social } from 'react-native-share';
import { captureRef } from 'react-native-view-shot';

import type { CaptureOptions, Story } from './stories.types';

export async function isAppInstalled(packageName: string): Promise<boolean> {
  return (await Share.isPackageInstalled(packageName)).isInstalled;
}

/** A picture of what a view shows. Some phones would keep its file where no other app may read it. */
export function captureView(ref: RefObject<View | null>, options: CaptureOptions): Promise<string> {
  return captureRef(ref, { ...options, result: 'data-uri' });
}

/** Hands a picture to Instagram, as a part of a story. */
export async function shareToStory({ image, appId, top, bottom, url }: Story): Promise<void> {
  await Share.shareSingle({
    social: Social.InstagramStories,
    appId,
    stickerImage: image,
    useInternalStorage: true,
    backgroundTopColor: top,
    backgroundBottomColor: bottom,
    attributionURL: url,
  });
}
