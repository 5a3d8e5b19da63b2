import type { Ref } from 'react';
import { ScrollView as NativeScrollView, type ScrollViewProps as NativeScrollViewProps } from 'react-native';

export interface ScrollViewProps extends Omit<NativeScrollViewProps, 'id'> {
  /** Names the scroll view. */
  readonly id?: string;
  readonly ref?: Ref<NativeScrollView>;
}

/** The platform's scroll view; its reference is the platform's own. */
export function ScrollView({ id, ...props }: ScrollViewProps) {
  return <NativeScrollView {...props} nativeID={id} />;
}
