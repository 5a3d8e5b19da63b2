import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { LoveOutlineIcon } from '@/ui/icons/LoveOutlineIcon';
import { darkColors } from '@/ui/theme/palette';

import { Heart } from './Heart';
import { HEART_PATH } from './heartPath';

interface LoveIconProps {
  readonly size: number;
  readonly loved: boolean;
  readonly offColor?: string;
  /** How large the heart gets for a moment when the member gives it. */
  readonly toScale?: number;
}

/** Whether the member loves a work. */
export function LoveIcon({ size, loved, offColor = darkColors.fg, toScale }: LoveIconProps) {
  return (
    <Heart
      loved={loved}
      off={<LoveOutlineIcon color={offColor} size={size} />}
      on={<LoveGradientIcon size={size} />}
      toScale={toScale}
    />
  );
}

/** The heart of a loved work. */
export function LoveGradientIcon({ size = 24 }: { readonly size?: number }) {
  // In a browser, hearts with one gradient between them lose their colour together with the first one.
  const gradientId = `love-icon-linear-gradient-${useId()}`;
  return (
    <Svg height={size} viewBox="0 0 50 50" width={size}>
      <Defs>
        <LinearGradient
          gradientUnits="userSpaceOnUse"
          id={gradientId}
          x1="49"
          x2="1.67223"
          y1="3.7359"
          y2="47.0016"
        >
          <Stop offset="0" stopColor={darkColors.loveGradEnd} />
          <Stop offset="1" stopColor={darkColors.loveGradStart} />
        </LinearGradient>
      </Defs>
      <Path d={HEART_PATH} fill={`url(#${gradientId})`} />
    </Svg>
  );
}
