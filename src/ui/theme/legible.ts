import type { ViewStyle } from 'react-native';

/** Keeps white letters and icons readable on a bright picture. */
export const LEGIBLE: ViewStyle = { filter: 'drop-shadow(0px 0px 3px rgba(0, 0, 0, 0.75))' };
