import type { TextStyle, ViewStyle } from 'react-native';

/** Keeps white letters and icons readable on a bright picture. */
export const LEGIBLE: ViewStyle = { filter: 'drop-shadow(0px 0px 3px rgba(0, 0, 0, 0.75))' };

/** For small letters, which need more. */
export const LEGIBLE_TEXT: TextStyle = {
  textShadowColor: 'rgba(0, 0, 0, 0.75)',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 4,
};
