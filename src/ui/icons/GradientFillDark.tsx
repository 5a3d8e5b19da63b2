import { Defs, LinearGradient, Stop } from 'react-native-svg';

interface GradientFillDarkProps {
  readonly id: string;
  /** The extent of the drawing's view box. */
  readonly size: number;
}

/** The violet to cyan gradient, for the drawing that it stands in. */
export function GradientFillDark({ id, size }: GradientFillDarkProps) {
  const unit = size / 12;
  return (
    <Defs>
      <LinearGradient
        gradientUnits="userSpaceOnUse"
        id={id}
        x1={4.01232 * unit}
        x2={10.5804 * unit}
        y1={11.2 * unit}
        y2={12.4853 * unit}
      >
        <Stop offset="0" stopColor="#B586FD" />
        <Stop offset="1" stopColor="#4AE5F5" />
      </LinearGradient>
    </Defs>
  );
}
