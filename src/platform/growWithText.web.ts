import type { TextStyle } from 'react-native';

/** Browsers let a text area grow with its text only when asked. */
export const growWithText = { fieldSizing: 'content' } as TextStyle;
