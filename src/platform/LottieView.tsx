import Player, { type AnimationObject } from 'lottie-react-native';

import type { LottieViewProps } from './LottieView.types';

/** Plays a drawn animation. Where the member asked for less motion it stands still at its end. */
export function LottieView({ source, loop = false, ...props }: LottieViewProps) {
  return <Player {...props} loop={loop} source={source as AnimationObject} />;
}
