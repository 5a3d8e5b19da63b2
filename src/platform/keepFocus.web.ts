import type { ViewProps } from 'react-native';

/** A browser takes the focus from the text input as soon as the mouse goes down elsewhere. */
export const keepFocus = {
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
} as ViewProps;
