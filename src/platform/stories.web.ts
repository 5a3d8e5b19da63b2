import type { RefObject } from 'react';
import type { View } from 'react-native';

import type { CaptureOptions, Story } from './stories.types';

declare global {
  interface Window {
    /** Browser tests name here the apps that the phone would have, and find the stories that it would share. */
    pelgraApps?: readonly string[];
    pelgraStories?: readonly Story[];
  }
}

export async function isAppInstalled(packageName: string): Promise<boolean> {
  return window.pelgraApps?.includes(packageName) ?? false;
}

export async function captureView(ref: RefObject<View | null>, { format }: CaptureOptions): Promise<string> {
  if (!ref.current) throw new Error('There is nothing to capture');
  return `view.${format}`;
}

export async function shareToStory(story: Story): Promise<void> {
  window.pelgraStories = [...(window.pelgraStories ?? []), story];
}
