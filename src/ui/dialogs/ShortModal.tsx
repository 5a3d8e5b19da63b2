/*
 * Shows a sheet that is open from the moment it mounts and stays until its owner unmounts it. A
 * press outside, a dismissal and the function handed to the children all go through one close call
 * on the sheet's handle, which starts the slide. The sheet then reports its new target, which
 * makes the portal inert, and calls onClose at the end. Navigation skips the slide and calls
 * onClose directly.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useHideNav } from '@/navigation/navDimensions';
import { NavigationListener } from '@/navigation/router';
import { useTheme } from '@/ui/theme/themes';

import { CustomBackdrop } from './CustomBackdrop';
import { ModalPortal } from './ModalPortal';
import { OutsideArea } from './OutsideArea';
import { Sheet, type SheetHandle } from './Sheet';
import { SheetScrollView } from './SheetScrollView';
import { useLateHandler } from './useLateHandler';
import { useModalDismissHandler } from './useModalDismissHandler';

const WIDTH = 400;
const HEIGHT = 300;

export interface ShortModalProps {
  /** "auto" for as high as the content. */
  readonly height?: number | 'auto';
  /** Lifts the modal above others. */
  readonly zIndex?: number;
  /** What a screen reader calls the sheet. */
  readonly accessibilityLabel?: string;
  /**
   * The owner must stop rendering the modal here; the modal does not remove itself.
   */
  readonly onClose: () => void;
  readonly onAnimate?: (fromIndex: number, toIndex: number) => void;
  /**
   * A function gets the close that slides the sheet away, so a button inside can use it instead of
   * calling onClose.
   */
  readonly children?: ReactNode | ((close: () => void) => ReactNode);
}

/** A small sheet. Any navigation closes it at once. */
export function ShortModal(props: ShortModalProps) {
  const { height = HEIGHT, zIndex, accessibilityLabel, onClose, onAnimate, children } = props;
  const sheetRef = useRef<SheetHandle>(null);
  const [isOpen, setIsOpen] = useState(true);
  // A window 360 wide gives a sheet of 360, one 1000 wide a sheet of 400.
  const width = Math.min(WIDTH, useWindowDimensions().width);
  const close = useLateHandler(() => sheetRef.current?.close());

  useHideNav();
  useModalDismissHandler({ dismiss: close, isOpen });

  return (
    <ModalPortal isInert={!isOpen} isModal={isOpen} zIndex={zIndex}>
      <NavigationListener onNav={onClose} />
      <OutsideArea onPress={close} />
      <Sheet
        accessibilityLabel={accessibilityLabel}
        backdropComponent={CustomBackdrop}
        backgroundComponent={ShortModalBackground}
        onAnimate={(from, to) => {
          // Index 0 is the single snap point, so another target means that the sheet is leaving.
          // Following the target instead of waiting for the end frees the screen below while the
          // sheet still moves.
          setIsOpen(to === 0);
          onAnimate?.(from, to);
        }}
        onClose={onClose}
        ref={sheetRef}
        snapPoint={height}
        width={width}
      >
        {/* Large letters may need more room than there is. */}
        <SheetScrollView
          contentContainerStyle={styles.content}
          style={height === 'auto' ? styles.asHighAsContent : null}
        >
          {typeof children === 'function' ? children(close) : children}
        </SheetScrollView>
      </Sheet>
    </ModalPortal>
  );
}

/**
 * Stands at module level so that it stays the same component between renders; one made inside
 * ShortModal would be mounted anew each time.
 */
function ShortModalBackground() {
  const { colors } = useTheme();
  return <View style={[styles.background, { backgroundColor: colors.bg }]} />;
}

/**
 * With an automatic height the scroll view must not grow beyond its content, while the content
 * itself may grow to fill a sheet that is taller than it.
 */
const styles = StyleSheet.create({
  background: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    pointerEvents: 'none',
  },
  asHighAsContent: { flexGrow: 0 },
  content: { flexGrow: 1 },
});
