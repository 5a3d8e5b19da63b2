import Svg, { Path } from 'react-native-svg';

/** A hand-drawn arrow that curves from the upper right down to the left. */
export function GetBetaAccessArrow({ color = '#4AE5F5' }: { readonly color?: string }) {
  return (
    <Svg fill="none" height={47} viewBox="0 0 62 47" width={62}>
      <Path
        d="M60 2C58 22 38 37 4 34M15 24L4 34L17 44"
        stroke={color}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={3}
      />
    </Svg>
  );
}
