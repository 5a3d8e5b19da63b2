import { type ReactNode, type RefObject, use, useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, type View, type ViewStyle } from 'react-native';

import { dismissKeyboard } from '@/platform/keyboard';
import { type Frame, inWindow } from '@/platform/measure';
import { useReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE as useNativeDriver } from '@/platform/nativeDriver';
import { useAppInsets } from '@/platform/safeArea';
import { ScrollContext } from '@/ui/scrolling/ScrollContext';

import { ModalPortal } from './ModalPortal';
import { useLateHandler } from './useLateHandler';
import { useModalDismissHandler } from './useModalDismissHandler';
import { useReportGone } from './useReportGone';

const FADE_MS = 150;
const SLIDE_BACK_MS = 50;
const SLIDE = 10;
const GAP = 2;

interface PositionedOverlayProps {
  /** The view that opened the overlay. */
  readonly triggerViewRef: RefObject<View | null>;
  readonly contentWidth?: number;
  /** "top": above the trigger. */
  readonly positionY?: string;
  /** "right": the right edges line up. */
  readonly positionX?: string;
  readonly onClose: () => void;
  readonly children?: ReactNode;
}

/** A small panel beside the view that opened it. */
export function PositionedOverlay(props: PositionedOverlayProps) {
  const { triggerViewRef, contentWidth, positionX, positionY, onClose, children } = props;
  const window = useWindowDimensions();
  const { top: topInset } = useAppInsets();
  const scrollContext = use(ScrollContext);
  const isStill = useReducedMotion();
  const [trigger, setTrigger] = useState<Frame | null>(null);
  const [isOpen, setIsOpen] = useState(true);
  const [fade] = useState(() => new Animated.Value(0));
  const [slide] = useState(() => new Animated.Value(isStill ? 1 : 0));
  const reportGone = useReportGone(!isOpen, onClose);

  const close = useLateHandler(() => {
    if (!isOpen) return;
    setIsOpen(false);
    Animated.timing(fade, { toValue: 0, duration: FADE_MS, useNativeDriver }).start(() => reportGone());
    if (!isStill) Animated.timing(slide, { toValue: 0, duration: SLIDE_BACK_MS, useNativeDriver }).start();
  });

  useEffect(() => {
    let isCurrent = true;
    dismissKeyboard();
    void inWindow(triggerViewRef).then((frame) => {
      if (isCurrent) setTrigger(frame);
    });
    Animated.timing(fade, { toValue: 1, duration: FADE_MS, useNativeDriver }).start();
    Animated.spring(slide, { toValue: 1, speed: 20, bounciness: 12, useNativeDriver }).start();
    return () => {
      isCurrent = false;
    };
  }, [triggerViewRef, fade, slide]);
  useModalDismissHandler({ dismiss: close, isOpen });

  const addListener = scrollContext?.addListener;
  useEffect(() => addListener?.(close), [addListener, close]);

  if (!trigger) return null;
  const isAbove = positionY === 'top';
  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [isAbove ? SLIDE : -SLIDE, 0] });

  return (
    <ModalPortal isInert={!isOpen}>
      <Animated.View
        style={[
          styles.overlay,
          getOverlayPlace(trigger, window, {
            contentWidth,
            isAbove,
            isRight: positionX === 'right',
            topInset,
          }),
          { opacity: fade, transform: [{ translateY }] },
        ]}
      >
        {children}
      </Animated.View>
    </ModalPortal>
  );
}

interface OverlayPlaceOptions {
  readonly contentWidth?: number;
  readonly isAbove: boolean;
  readonly isRight: boolean;
  readonly topInset: number;
}

/**
 * Where the overlay stands: beside the trigger, and inside the window as far as its size allows. One that is too tall for
 * the place above begins at the top, and covers the trigger.
 */
export function getOverlayPlace(
  trigger: Frame,
  window: { readonly width: number; readonly height: number },
  { contentWidth, isAbove, isRight, topInset }: OverlayPlaceOptions,
): ViewStyle {
  const start = isRight && contentWidth ? trigger.x + trigger.width - contentWidth : trigger.x;
  const farthest = contentWidth ? window.width - contentWidth : Infinity;
  const left = Math.max(0, Math.min(start, farthest));
  return isAbove
    ? { left, top: topInset, minHeight: Math.max(0, trigger.y - GAP - topInset), justifyContent: 'flex-end' }
    : { left, top: Math.max(0, trigger.y + trigger.height), marginTop: GAP };
}

const styles = StyleSheet.create({ overlay: { position: 'absolute', pointerEvents: 'box-none' } });
