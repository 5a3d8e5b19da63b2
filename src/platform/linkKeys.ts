import type { ViewProps } from 'react-native';

/** For what a screen reader calls a link: on the phone a keyboard presses it like a button. */
export const linkKeys: ViewProps = {};
