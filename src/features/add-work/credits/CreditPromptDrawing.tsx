import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, ClipPath, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { CameraIcon } from '@/ui/icons/CameraIcon';
import { MakeupIcon } from '@/ui/icons/MakeupIcon';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { WardrobeIcon } from '@/ui/icons/WardrobeIcon';
import { palette } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themes';

const WIDTH = 250;
const HEIGHT = 85;
const SPOT = 36;

const ICON = 18;

/** Who stands around the photo, each by the middle of their spot. The last one is still free. */
const TEAM: readonly {
  readonly x: number;
  readonly y: number;
  readonly draw: (color: string) => ReactNode;
}[] = [
  { x: 24, y: 54, draw: (color) => <CameraIcon color={color} size={ICON} /> },
  {
    x: 72,
    y: 26,
    draw: (color) => <MakeupIcon color={color} duotoneColor={color} duotoneOpacity={0.2} size={ICON} />,
  },
  { x: 178, y: 26, draw: (color) => <WardrobeIcon color={color} size={ICON} /> },
  { x: 226, y: 54, draw: (color) => <PlusThinIcon color={color} size={ICON} /> },
];
const THREADS = 'M24 54 C60 84 90 74 125 50 M72 26 C92 16 106 26 125 42 M178 26 C158 16 144 26 125 42';
const OPEN_THREAD = 'M226 54 C190 84 160 74 125 50';

/** A photo in the middle of its team, where one place is still free. */
export function CreditPromptDrawing() {
  const { colors } = useTheme();
  const id = useId();
  return (
    <View aria-hidden style={styles.drawing}>
      <Svg height={HEIGHT} style={StyleSheet.absoluteFill} width={WIDTH}>
        <Defs>
          <LinearGradient id={`${id}-sky`} x1="0" x2="1" y1="0" y2="1">
            <Stop offset="0" stopColor={colors.primaryGradMutedStart} />
            <Stop offset="1" stopColor={colors.primaryGradMutedEnd} />
          </LinearGradient>
          <ClipPath id={`${id}-frame`}>
            <Rect height={60} rx={4} width={46} x={102} y={12} />
          </ClipPath>
        </Defs>
        <Path d={THREADS} fill="none" stroke={colors.muted} strokeWidth={1.5} />
        <Path d={OPEN_THREAD} fill="none" stroke={colors.muted} strokeDasharray="3 4" strokeWidth={1.5} />
        <G originX={125} originY={42} rotation={-4}>
          <Rect fill={palette.white} height={68} rx={6} width={54} x={98} y={8} />
          <G clipPath={`url(#${id}-frame)`}>
            <Rect fill={`url(#${id}-sky)`} height={60} width={46} x={102} y={12} />
            <Path
              d="M108 76 C108 58 117 55 121 53 L121 47 L130 47 L130 53 C134 55 143 58 143 76 Z"
              fill={palette.black}
              opacity={0.75}
            />
            <Path
              d="M115 52 C111 30 119 24 126 24 C135 24 140 32 135 50 C133 44 133 40 130 36 C125 40 119 38 118 42 Z"
              fill={palette.black}
              opacity={0.9}
            />
            <Circle cx={125.5} cy={39} fill={palette.white} opacity={0.9} r={7.5} />
          </G>
        </G>
      </Svg>
      {TEAM.map(({ x, y, draw }, index) => (
        <View
          key={x}
          style={[
            styles.spot,
            { left: x - SPOT / 2, top: y - SPOT / 2, backgroundColor: colors.bg, borderColor: colors.muted },
            index === TEAM.length - 1 && styles.free,
          ]}
        >
          {draw(colors.fg)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  drawing: { width: WIDTH, height: HEIGHT },
  spot: {
    position: 'absolute',
    width: SPOT,
    height: SPOT,
    borderRadius: SPOT / 2,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  free: { borderStyle: 'dashed' },
});
