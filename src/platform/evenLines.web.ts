import type { TextProps, TextStyle } from 'react-native';

export const evenLines: { readonly props: TextProps; readonly style: TextStyle } = {
  props: {},
  style: { textWrapStyle: 'balance' } as TextStyle, // `textWrap` would give one-line texts more lines
};
