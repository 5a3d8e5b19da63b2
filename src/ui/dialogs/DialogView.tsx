import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useModalFocus } from '@/platform/modalFocus';

import { useIsNew } from './useIsNew';

interface DialogViewProps extends ViewProps {
  readonly ref?: Ref<View>;
  /** While true, the focus stays in the view. */
  readonly isOpen: boolean;
}

/** What a screen reader takes for a dialog: the content of a sheet or a full-screen modal. */
export function DialogView({ ref, isOpen, style, ...props }: DialogViewProps) {
  const viewRef = useRef<View>(null);
  useImperativeHandle(ref, () => viewRef.current as View, []);
  useModalFocus(viewRef, isOpen);
  const isNew = useIsNew();

  return (
    <View
      {...props}
      aria-modal
      ref={viewRef}
      role="dialog"
      style={[styles.view, style, isNew && styles.closed]}
      tabIndex={-1}
    />
  );
}

const styles = StyleSheet.create({
  view: { outlineStyle: 'solid', outlineWidth: 0 }, // browsers mark the focus with a line of their own
  closed: { pointerEvents: 'box-only' },
});
