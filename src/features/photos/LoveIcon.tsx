import { LoveOutlineIcon } from '@/ui/icons/LoveOutlineIcon';
import { darkColors } from '@/ui/theme/palette';

import { Heart } from './Heart';
import { LoveGradientIcon } from './LoveGradientIcon';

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
