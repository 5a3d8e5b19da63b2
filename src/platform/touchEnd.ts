import type { ViewProps } from 'react-native';

/** The props by which a view hears of every touch that ends on it or inside it. */
export function getTouchEndProps(onTouchEnd: (event: unknown) => void): ViewProps {
  return { onTouchEnd };
}
