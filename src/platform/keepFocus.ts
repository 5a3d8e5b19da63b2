import type { ViewProps } from 'react-native';

/** For a view whose presses leave the focus, and the keyboard, with the text input: on the phone they always do. */
export const keepFocus: ViewProps = {};
