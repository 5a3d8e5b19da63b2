import { View, type ViewStyle } from 'react-native';

import type { GradientProps } from './Gradient.types';

export function Gradient({ style, children, ...gradient }: GradientProps) {
  const background = { backgroundImage: `url("${getGradientUrl(gradient)}")` } as ViewStyle;
  return <View style={[background, style]}>{children}</View>;
}

/**
 * A drawing as the background, not a gradient of the style sheet: only a drawing can place its ends by the view's
 * size, outside it too, as the phone does.
 */
function getGradientUrl(gradient: Omit<GradientProps, 'style' | 'children'>): string {
  const { colors, locations, start = { x: 0.5, y: 0 }, end = { x: 0.5, y: 1 } } = gradient;
  const line = `x1="${start.x * 100}%" y1="${start.y * 100}%" x2="${end.x * 100}%" y2="${end.y * 100}%"`;
  const stops = colors.map((color, index) => {
    const offset = locations?.[index] ?? index / (colors.length - 1);
    return `<stop offset="${offset}" stop-color="${color}"/>`;
  });
  const drawing =
    `<svg xmlns="http://www.w3.org/2000/svg"><linearGradient id="g" gradientUnits="userSpaceOnUse" ${line}>` +
    `${stops.join('')}</linearGradient><rect width="100%" height="100%" fill="url(#g)"/></svg>`;
  return `data:image/svg+xml,${encodeURIComponent(drawing)}`;
}
