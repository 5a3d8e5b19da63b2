import lottie, { type AnimationConfigWithData } from 'lottie-web/build/player/lottie_light';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import type { LottieViewProps } from './LottieView.types';
import { isReducedMotion } from './motion';

export function LottieView(props: LottieViewProps) {
  const { source, autoPlay = false, loop = false, style } = props;
  const ref = useRef<View>(null);
  const tellLoaded = useEffectEvent(() => props.onAnimationLoaded?.());
  const tellFinish = useEffectEvent(() => props.onAnimationFinish?.(false));
  const tellFailure = useEffectEvent((error: unknown) => props.onAnimationFailure?.(error));

  useEffect(() => {
    const still = isReducedMotion();
    const player = lottie.loadAnimation({
      container: ref.current as unknown as Element,
      renderer: 'svg',
      autoplay: autoPlay && !still,
      loop,
      ...getData(source),
    } as AnimationConfigWithData<'svg'>);

    player.addEventListener('DOMLoaded', () => {
      tellLoaded();
      if (!still || !autoPlay) return;
      player.goToAndStop(player.totalFrames - 1, true);
      if (!loop) tellFinish();
    });
    player.addEventListener('complete', () => tellFinish());
    player.addEventListener('data_failed', () => tellFailure(new Error('Unable to load the animation')));
    player.addEventListener('error', () => tellFailure(new Error('Unable to play the animation')));
    return () => player.destroy();
  }, [source, autoPlay, loop]);

  return <View aria-hidden ref={ref} style={style} />;
}

function getData(source: object | string) {
  if (typeof source === 'string') return { path: source };
  if ('uri' in source) return { path: source.uri };
  return { animationData: structuredClone(source) }; // the player writes into it
}
