import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE as useNativeDriver } from '@/platform/nativeDriver';

import { createGearPath } from './createGearPath';

const INK = '#4c5366';
/** The drawing's own measure. */
const SIZE = 600;
const TURN_MS = 3000;
const BOUNCE = Easing.bezier(0.86, 0, 0.07, 1);

interface WebsiteLoadingProps {
  readonly width: number;
  readonly height: number;
}

/** A web page that is being built: its window bounces while two gears turn inside. */
export function WebsiteLoading({ width, height }: WebsiteLoadingProps) {
  const scale = Math.min(width, height) / SIZE;
  const squash = useBounce(0);
  const turn = useTurn();
  const scaleY = squash.interpolate({ inputRange: [0, 1], outputRange: [1, 0.9] });
  const drop = squash.interpolate({ inputRange: [0, 1], outputRange: [0, 22 * scale] });
  const forth = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  const back = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-360deg'] });
  const box = { width: SIZE * scale, height: SIZE * scale };

  return (
    <View style={[styles.center, { width, height }]}>
      <View style={box}>
        <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ scaleY }] }]}>
          <Layer>
            <Rect fill="none" height={460} rx={44} stroke={INK} strokeWidth={22} width={560} x={20} y={70} />
          </Layer>
        </Animated.View>
        <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateY: drop }] }]}>
          <Layer>
            <Path d="M20 172H580" stroke={INK} strokeWidth={15} />
          </Layer>
        </Animated.View>
        {[0, 1, 2].map((index) => (
          <Dot delay={index * 70} key={index} scale={scale} x={78 + 46 * index} />
        ))}
        <Gear radius={92} rotate={forth} scale={scale} teeth={10} x={250} y={345} />
        <Gear radius={58} rotate={back} scale={scale} teeth={8} x={401} y={417} />
      </View>
    </View>
  );
}

function Layer({ children }: { readonly children: ReactNode }) {
  return (
    <Svg height="100%" viewBox={`0 0 ${SIZE} ${SIZE}`} width="100%">
      {children}
    </Svg>
  );
}

function Dot({ x, delay, scale }: { readonly x: number; readonly delay: number; readonly scale: number }) {
  const drop = useBounce(delay).interpolate({ inputRange: [0, 1], outputRange: [0, 22 * scale] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateY: drop }] }]}>
      <Layer>
        <Circle cx={x} cy={122} fill={INK} r={14} />
      </Layer>
    </Animated.View>
  );
}

interface GearProps {
  readonly x: number;
  readonly y: number;
  readonly radius: number;
  readonly teeth: number;
  readonly scale: number;
  readonly rotate: Animated.AnimatedInterpolation<string>;
}

function Gear({ x, y, radius, teeth, scale, rotate }: GearProps) {
  const box = {
    top: (y - radius) * scale,
    left: (x - radius) * scale,
    width: 2 * radius * scale,
    height: 2 * radius * scale,
  };
  return (
    <Animated.View style={[styles.gear, box, { transform: [{ rotate }] }]}>
      <Svg height="100%" viewBox={`${-radius} ${-radius} ${2 * radius} ${2 * radius}`} width="100%">
        <Path d={createGearPath({ radius, teeth })} fill={INK} fillRule="evenodd" />
      </Svg>
    </Animated.View>
  );
}

/** Down and up again twice, the second time less far. */
function useBounce(delay: number): Animated.Value {
  return useLoop((value) => {
    const move = (toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, easing: BOUNCE, useNativeDriver });
    return Animated.sequence([
      Animated.delay(delay),
      move(1, 700),
      move(0, 800),
      move(0.6, 800),
      move(0, 700 - delay),
    ]);
  });
}

function useTurn(): Animated.Value {
  return useLoop((value) =>
    Animated.timing(value, { toValue: 1, duration: TURN_MS, easing: Easing.linear, useNativeDriver }),
  );
}

function useLoop(create: (value: Animated.Value) => Animated.CompositeAnimation): Animated.Value {
  const [{ value, animation }] = useState(() => {
    const newValue = new Animated.Value(0);
    return { value: newValue, animation: Animated.loop(create(newValue)) };
  });
  useEffect(() => {
    if (isReducedMotion()) return undefined;
    animation.start();
    return () => animation.stop();
  }, [animation]);
  return value;
}

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  gear: { position: 'absolute' },
});
