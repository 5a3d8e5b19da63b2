import { useId } from 'react';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';

/** A clock: this takes a while. */
export function ClockGradient({ size }: { readonly size: number }) {
  const gradientId = useId();
  const stroke = `url(#${gradientId})`;
  return (
    <Svg fill="none" height={size} viewBox="0 0 47 47" width={size}>
      <Defs>
        {/* In the drawing's own units: the hands and the rim are parts of one gradient. */}
        <LinearGradient gradientUnits="userSpaceOnUse" id={gradientId} x1={0} x2={47} y1={0} y2={0}>
          <Stop offset={0} stopColor="#B586FD" />
          <Stop offset={1} stopColor="#4AE5F5" />
        </LinearGradient>
      </Defs>
      <Circle cx={23.5} cy={23.5} r={22} stroke={stroke} strokeWidth={3} />
      <Path d="M23 10V25H37.5" stroke={stroke} strokeLinecap="round" strokeLinejoin="round" strokeWidth={3} />
    </Svg>
  );
}
