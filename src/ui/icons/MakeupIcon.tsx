/*
 * Draws a two-tone lipstick: a translucent fill goes down first, and the outline is stroked over
 * it.
 */
import Svg, { Path } from 'react-native-svg';

interface MakeupIconProps {
  readonly size: number;
  readonly color: string;
  readonly duotoneColor: string;
  readonly duotoneOpacity: number;
}

const CAP = 'M64 136h72v88H64z';
/**
 * Left open at the bottom: the fill closes it with "z", while in the outline CAP's top edge at y
 * 136 closes it.
 */
const STICK = 'M80 136V84l40-44v96';

/** A lipstick and its stroke, which the icon family lacks. */
export function MakeupIcon({ size, color, duotoneColor, duotoneOpacity }: MakeupIconProps) {
  return (
    <Svg fill="none" height={size} viewBox="20 20 216 216" width={size}>
      <Path d={`${STICK}z${CAP}`} fill={duotoneColor} opacity={duotoneOpacity} />
      <Path
        d={`${STICK}${CAP}M64 176h72M164 196c20-28 24 16 52-20`}
        stroke={color}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={16}
      />
    </Svg>
  );
}
