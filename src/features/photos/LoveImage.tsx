import { StillImage } from '@/platform/StillImage';

import heartOff from '../../../assets/icons/heartOff.png';
import heartOn from '../../../assets/icons/heartOn.png';
import { Heart } from './Heart';

interface LoveImageProps {
  readonly size: number;
  readonly loved: boolean;
}

/** The small heart of a long list's tile: one picture for all, where each drawing would cost as much as a tile. */
export function LoveImage({ size, loved }: LoveImageProps) {
  return (
    <Heart
      loved={loved}
      off={<StillImage size={size} source={heartOff} />}
      on={<StillImage size={size} source={heartOn} />}
    />
  );
}
