/*
 * Fades a full-screen modal in as its content rises into place, and plays both backwards before
 * telling the owner that it is gone. There are two ways out: the buttons, the children and the
 * dismiss handler first ask onBeforeClose, while the imperative handle skips the question. Both
 * end in the same close step, which marks the modal as no longer open at once and leaves the
 * report to the end of the fade. That open flag also drives the portal, the dialog view and the
 * dismiss handler, so a fading modal no longer counts as modal.
 */
import {
  type ReactNode,
  type Ref,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useState,
} from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useHideNav } from '@/navigation/navDimensions';
import { useReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE as useNativeDriver } from '@/platform/nativeDriver';
import { useAppInsets } from '@/platform/safeArea';
import { IconButton } from '@/ui/controls/IconButton';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { useTheme } from '@/ui/theme/themes';

import { DialogView } from './DialogView';
import { ModalPortal } from './ModalPortal';
import { useCloseQuestion } from './useCloseQuestion';
import { useModalDismissHandler } from './useModalDismissHandler';
import { useModalScrollLock } from './useModalScrollLock';
import { useReportGone } from './useReportGone';

const FADE_MS = 150;
/**
 * How far below its final place the content starts.
 */
const RISE = 100;

export interface SimpleModalHandle {
  /** Closes the modal without asking its owner. */
  readonly close: () => void;
}

interface SimpleModalProps {
  readonly ref?: Ref<SimpleModalHandle>;
  readonly showCloseButton?: boolean;
  /** In milliseconds; 0 shows and removes the modal at once. */
  readonly fadeDuration?: number;
  readonly bg?: string;
  readonly bgOpacity?: number;
  /** Also makes the content as small as it can be, in the middle. */
  readonly pressBackdropToClose?: boolean;
  /**
   * Drawn after the content and outside its moving view, so it fades with the modal but does not
   * rise.
   */
  readonly overlayContent?: ReactNode;
  /** What a screen reader calls the modal. */
  readonly accessibilityLabel?: string;
  /** `false` keeps the modal open. */
  readonly onBeforeClose?: () => boolean | Promise<boolean>;
  readonly onClose: () => void;
  /**
   * A function gets the dismiss that asks onBeforeClose first.
   */
  readonly children?: ReactNode | ((dismiss: () => void) => ReactNode);
}

/** Covers the whole screen. */
export function SimpleModal(props: SimpleModalProps) {
  const { ref, fadeDuration = FADE_MS, pressBackdropToClose, onClose, children } = props;
  const { colors } = useTheme();
  const { top } = useAppInsets();
  const isStill = useReducedMotion();
  const [isOpen, setIsOpen] = useState(true);
  const reportGone = useReportGone(!isOpen, onClose);
  // The value is made once and lives as long as the modal. Without a fade it starts at 1, because
  // then no animation runs that would bring it there.
  const [fade] = useState(() => new Animated.Value(fadeDuration ? 0 : 1));
  // With reduced motion this stays at 1 throughout, so the modal only fades.
  const [rise] = useState(() => new Animated.Value(fadeDuration && !isStill ? 0 : 1));

  // Only the fade carries onEnd; the spring may take longer and nobody waits for it. Opening
  // passes no onEnd, so a close that cuts the opening short is reported once, by its own fade.
  const moveTo = (toValue: 0 | 1, onEnd?: () => void) => {
    if (!isStill) Animated.spring(rise, { toValue, useNativeDriver }).start();
    Animated.timing(fade, { toValue, duration: fadeDuration, useNativeDriver }).start(onEnd);
  };
  // With the default of 150 the modal turns inert at once and the report follows about 150 ms
  // later; with 0 the report is immediate. Once isOpen is false a further call does nothing.
  const close = () => {
    if (!isOpen) return;
    setIsOpen(false);
    if (fadeDuration) moveTo(0, () => reportGone());
    else reportGone();
  };
  const closeIfAllowed = useCloseQuestion(props.onBeforeClose, close);
  const dismiss = () => void closeIfAllowed();

  // An effect event reads the current fadeDuration and moveTo without making them dependencies, so
  // the effect below runs on mount alone and a later render does not start the entrance again.
  const appear = useEffectEvent(() => {
    if (fadeDuration) moveTo(1);
  });
  useLayoutEffect(() => appear(), []);
  // Has no dependency list on purpose of freshness: each render hands out a close that sees the
  // current isOpen.
  useImperativeHandle(ref, () => ({ close }));
  useModalScrollLock();
  useHideNav();
  useModalDismissHandler({ dismiss, isOpen });

  const background = (
    <View
      style={[StyleSheet.absoluteFill, { backgroundColor: props.bg ?? colors.bg, opacity: props.bgOpacity }]}
    />
  );
  // At 0 the content sits 100 lower, at 0.5 it is 50 lower, at 1 it is in place. A spring that
  // shoots past 1 lifts it slightly higher, since interpolation goes on beyond its range.
  const translateY = rise.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });

  return (
    <ModalPortal isInert={!isOpen} isModal={isOpen}>
      <Animated.View style={[styles.layer, { opacity: fade }]}>
        <DialogView accessibilityLabel={props.accessibilityLabel} isOpen={isOpen} style={styles.panel}>
          {props.showCloseButton ? (
            <IconButton
              icon={XThinIcon}
              label={t('close')}
              onPress={dismiss}
              style={[styles.closeButton, { top: top + 20 }]}
            />
          ) : null}
          {pressBackdropToClose ? (
            <Pressable
              accessibilityLabel={t('close')}
              accessibilityRole="button"
              onPress={dismiss}
              style={styles.background}
            >
              {background}
            </Pressable>
          ) : (
            <View style={styles.background}>{background}</View>
          )}
          <Animated.View
            style={[pressBackdropToClose ? null : styles.filling, { transform: [{ translateY }] }]}
          >
            {typeof children === 'function' ? children(dismiss) : children}
          </Animated.View>
          {props.overlayContent}
        </DialogView>
      </Animated.View>
    </ModalPortal>
  );
}

/**
 * The close button's zIndex of 3 keeps it above the content, although it is drawn before it.
 * Filling is left out when the backdrop can be pressed, because content over the whole screen
 * would cover the backdrop and take its presses.
 */
const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFill,
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  closeButton: { position: 'absolute', right: 20, zIndex: 3 },
  background: { ...StyleSheet.absoluteFill, zIndex: 0 },
  filling: StyleSheet.absoluteFill,
});
