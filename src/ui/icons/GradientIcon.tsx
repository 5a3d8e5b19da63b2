import { useId } from 'react';
import Svg, { Path } from 'react-native-svg';

import { GradientFillDark } from './GradientFillDark';
import type { IconProps } from './iconProps';

interface GradientIconProps extends IconProps {
  readonly gradientName: string;
  readonly gradientSize?: number;
  /** Width and height of the view box. */
  readonly box: number;
  readonly paths: readonly string[];
}

/** A drawing in one colour or, when that is the word "gradient", in the brand's. */
export function GradientIcon(props: GradientIconProps) {
  const { box, gradientName, gradientSize = box, paths, color } = props;
  const size = props.size || 24;
  // Two drawings on one screen must not share a gradient: one that goes away would take the other's colour along.
  const gradientId = `${gradientName}-${useId()}`;
  const isGradient = color === 'gradient';

  return (
    <Svg height={size} viewBox={`0 0 ${box} ${box}`} width={size}>
      {isGradient ? <GradientFillDark id={gradientId} size={gradientSize} /> : null}
      {paths.map((path) => (
        <Path d={path} fill={isGradient ? `url(#${gradientId})` : color} fillRule="evenodd" key={path} />
      ))}
    </Svg>
  );
}
