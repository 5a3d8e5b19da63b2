import { BlurView } from 'expo-blur';

import type { BlurProps } from './Blur.types';

/** Covers what lies behind it. A browser blurs it; the phone only tints it, which costs no frames. */
export function Blur(props: BlurProps) {
  return <BlurView {...props} blurMethod="none" />;
}
