import type { ViewStyle } from 'react-native';

/** For the boxes of long lists whose children need no arranging: browsers lay them out faster than flexible ones. */
export const plainBox: ViewStyle = {};
