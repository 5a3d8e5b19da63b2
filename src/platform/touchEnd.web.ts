import type { ViewProps } from 'react-native';

/** A mouse ends no touches, but fingers and mice are pointers alike. */
export function getTouchEndProps(onTouchEnd: (event: unknown) => void): ViewProps {
  return { onPointerUp: onTouchEnd, onPointerCancel: onTouchEnd };
}
