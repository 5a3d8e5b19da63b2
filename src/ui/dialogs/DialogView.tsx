import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { dismissKeyboard } from '@/platform/keyboard';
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
  const hasFocusRef = useRef(false);
  // A field that goes away while it has the focus leaves the keyboard open. Owners may take a dialog away at any time.
  useLayoutEffect(
    () => () => {
      if (hasFocusRef.current) dismissKeyboard();
    },
    [isOpen],
  );
  useModalFocus(viewRef, isOpen);
  const isNew = useIsNew();

  return (
    <View
      {...props}
      aria-modal
      onBlur={() => {
        hasFocusRef.current = false;
      }}
      onFocus={() => {
        hasFocusRef.current = true;
      }}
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
