import type { TextStyle } from 'react-native';

/** A text field of many lines is as high as its text by itself. */
export const growWithText: TextStyle = {};
