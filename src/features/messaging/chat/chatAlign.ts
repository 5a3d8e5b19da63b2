import type { FlexAlignType } from 'react-native';

/** Messages of the other side stand left, the viewer's own right, and the app's notes in the middle. */
export type ChatAlign = 'left' | 'right' | 'center';

export const chatAlignItems: Readonly<Record<ChatAlign, FlexAlignType>> = {
  left: 'flex-start',
  right: 'flex-end',
  center: 'center',
};
