import type { ViewStyle } from 'react-native';

export const plainBox = { display: 'block' } as unknown as ViewStyle;
