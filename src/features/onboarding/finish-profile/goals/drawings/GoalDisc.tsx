import { type ReactNode, useId } from 'react';
import Svg, { Circle, ClipPath, Defs, G, LinearGradient, Stop } from 'react-native-svg';

const SIZE = 45;
const COLORS = [
  [0.0012, '#00B9FF'],
  [0.1358, '#05B6FF'],
  [0.3025, '#15ACFE'],
  [0.4863, '#2E9BFC'],
  [0.6823, '#5184FA'],
  [0.8859, '#7E67F7'],
  [1, '#9A55F5'],
] as const;

/** The round ground of a goal's drawing, which it cuts off at the edge. */
export function GoalDisc({ children }: { readonly children: ReactNode }) {
  const id = useId();
  return (
    <Svg height={SIZE} viewBox={`0 0 ${SIZE} ${SIZE}`} width={SIZE}>
      <Defs>
        <LinearGradient gradientUnits="userSpaceOnUse" id={`goal-ground-${id}`} x1={37} x2={8} y1={5} y2={40}>
          {COLORS.map(([offset, color]) => (
            <Stop key={color} offset={offset} stopColor={color} />
          ))}
        </LinearGradient>
        <ClipPath id={`goal-edge-${id}`}>
          <Circle cx={SIZE / 2} cy={SIZE / 2} r={SIZE / 2} />
        </ClipPath>
      </Defs>
      <Circle cx={SIZE / 2} cy={SIZE / 2} fill={`url(#goal-ground-${id})`} r={SIZE / 2} />
      <G clipPath={`url(#goal-edge-${id})`}>{children}</G>
    </Svg>
  );
}
