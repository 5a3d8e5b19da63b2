import type { TextProps, TextStyle } from 'react-native';

/** Breaks a text into lines of like length, so that its last word does not stand alone. */
export const evenLines: { readonly props: TextProps; readonly style: TextStyle } = {
  props: { textBreakStrategy: 'balanced' },
  style: {},
};
