import { type ReactNode, useId } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

import { Gradient } from '@/platform/Gradient';
import { Mask } from '@/platform/Mask';

import { useTheme } from './themes';
import { useTextScale } from './useTextScale';

interface Point {
  readonly x: number;
  readonly y: number;
}

// A steep diagonal from well below the left edge to above the right one.
const ACCENT_START: Point = { x: 0, y: 2 };
const ACCENT_END: Point = { x: 1, y: -0.5 };

interface AccentGradientProps {
  readonly type?: 'dramatic' | 'muted' | 'elite';
  readonly startColor?: string;
  readonly endColor?: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

/** The brand gradient that fills primary buttons, pills and badges. */
export function AccentGradient({ type, startColor, endColor, style, children }: AccentGradientProps) {
  const { colors } = useTheme();
  let start = colors.primaryGradDramaticStart;
  let end = colors.primaryGradDramaticEnd;
  if (type === 'muted') [start, end] = [colors.primaryGradMutedStart, colors.primaryGradMutedEnd];
  if (type === 'elite') [start, end] = [colors.eliteRingGradStart, colors.eliteRingGradEnd];

  return (
    <Gradient
      colors={[startColor || start, endColor || end]}
      end={ACCENT_END}
      start={ACCENT_START}
      style={style}
    >
      {children}
    </Gradient>
  );
}

interface GradientTextProps {
  readonly style?: StyleProp<ViewStyle>;
  /** Sizes the gradient, which must cover the text; it grows with it. */
  readonly gradientStyle?: StyleProp<ViewStyle>;
  readonly gradientProps?: {
    readonly startColor: string;
    readonly endColor: string;
    readonly startPoint: Point;
    readonly endPoint: Point;
  };
  readonly children?: ReactNode;
}

/** A text filled with a gradient. The text's own colour does not show. */
export function GradientText({ style, gradientStyle, gradientProps, children }: GradientTextProps) {
  const area = growWithText(gradientStyle, useTextScale());
  return (
    <Mask mask={<>{children}</>} style={style}>
      {gradientProps ? (
        <Gradient
          colors={[gradientProps.startColor, gradientProps.endColor]}
          end={gradientProps.endPoint}
          start={gradientProps.startPoint}
          style={area}
        />
      ) : (
        <AccentGradient style={area} type="dramatic" />
      )}
    </Mask>
  );
}

function growWithText(style: StyleProp<ViewStyle>, scale: number): StyleProp<ViewStyle> {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  return [
    style,
    typeof width === 'number' && { width: width * scale },
    typeof height === 'number' && { height: height * scale },
  ];
}

export const HERO_GRADIENT_WIDTH = 1440;
export const HERO_GRADIENT_HEIGHT = 586;
const HERO_FADE_TOP = 148;

/** An even fade would show its upper edge: this one starts slowly. */
const heroFade: readonly (readonly [offset: number, opacity: number])[] = [
  [0, 0],
  [0.0806874, 0.01],
  [0.155366, 0.0217837],
  [0.22496, 0.04832],
  [0.290394, 0.0846696],
  [0.352593, 0.13037],
  [0.41248, 0.18496],
  [0.470981, 0.247976],
  [0.529019, 0.318957],
  [0.58752, 0.39744],
  [0.647407, 0.482963],
  [0.709606, 0.575064],
  [0.77504, 0.67328],
  [0.844634, 0.77715],
  [0.919313, 0.88621],
  [1, 1],
];

/** The dark fade over the lower part of a hero picture; it fills its parent. */
export function HeroGradient({ preserveAspectRatio = true }: { readonly preserveAspectRatio?: boolean }) {
  const gradientId = useId();
  return (
    <Svg
      fill="none"
      height="100%"
      preserveAspectRatio={preserveAspectRatio ? 'xMinYMin slice' : 'none'}
      viewBox={`0 0 ${HERO_GRADIENT_WIDTH} ${HERO_GRADIENT_HEIGHT}`}
      width="100%"
    >
      <Defs>
        <LinearGradient
          gradientUnits="userSpaceOnUse"
          id={gradientId}
          x1={HERO_GRADIENT_WIDTH / 2}
          x2={HERO_GRADIENT_WIDTH / 2}
          y1={HERO_FADE_TOP}
          y2={HERO_GRADIENT_HEIGHT}
        >
          {heroFade.map(([offset, opacity]) => (
            <Stop key={offset} offset={offset} stopColor="#000000" stopOpacity={opacity} />
          ))}
        </LinearGradient>
      </Defs>
      <Rect fill={`url(#${gradientId})`} height={HERO_GRADIENT_HEIGHT} width={HERO_GRADIENT_WIDTH} />
    </Svg>
  );
}
