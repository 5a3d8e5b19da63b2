import { useEffect, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { useRouter } from '@/navigation/router';
import type { Frame } from '@/platform/measure';
import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE as useNativeDriver } from '@/platform/nativeDriver';
import { useAppInsets } from '@/platform/safeArea';
import { ModalPortal } from '@/ui/dialogs/ModalPortal';
import { OutsideArea } from '@/ui/dialogs/OutsideArea';
import { useModalDismissHandler } from '@/ui/dialogs/useModalDismissHandler';
import { useModalScrollLock } from '@/ui/dialogs/useModalScrollLock';
import { ScrollViewWithGradients } from '@/ui/scrolling/scrollGradients';
import { useTheme } from '@/ui/theme/themes';

import { ProfileCardInfo } from '../cards/ProfileCardInfo';
import type { ProfileSwitcherChoice } from './ProfileSwitcher';

const WIDTH = 300;
const HEIGHT = 400;
const GAP = 10;
const ARROW = 10;
const EDGE = 10;
const FADE_MS = 200;
const BACKDROP_OPACITY = 0.5;

interface ProfileSwitcherModalProps extends ProfileSwitcherChoice {
  readonly options: readonly Profile[];
  /** Where the pill stands in the window. */
  readonly layout: Frame;
  readonly onClose: () => void;
}

/** The profiles to choose from, in a panel below the pill. */
export function ProfileSwitcherModal(props: ProfileSwitcherModalProps) {
  const { options, layout, renderProfileOverlay, getRoute, onPress, onClose } = props;
  const { colors } = useTheme();
  const { navigate } = useRouter();
  const place = usePanelPlace(layout);
  const { backdropOpacity, panelStyle, dismiss } = usePopoverMotion(onClose);
  useModalScrollLock();
  useModalDismissHandler({ dismiss });

  const choose = (profile: Profile, event: GestureResponderEvent) => {
    onPress?.(profile, event);
    const route = getRoute?.(profile);
    if (route && !event.isDefaultPrevented()) navigate(route);
    onClose();
  };

  return (
    <ModalPortal isModal>
      <Animated.View
        style={[styles.backdrop, { backgroundColor: colors.modalBackdrop, opacity: backdropOpacity }]}
      />
      <OutsideArea onPress={onClose} />
      <Animated.View style={[styles.panel, place.panel, panelStyle]}>
        <View style={[styles.arrow, { left: place.arrowLeft, borderBottomColor: colors.panel1 }]} />
        <View style={[styles.list, { backgroundColor: colors.panel1 }]}>
          <ScrollViewWithGradients bg={colors.panel1} id="profile-switcher-scrollview">
            {options.map((profile, index) => (
              <Pressable
                accessibilityLabel={profile.fullName}
                accessibilityRole="button"
                key={profile.id}
                onPress={(event) => choose(profile, event)}
                style={({ pressed }) => [
                  styles.option,
                  index > 0 && { borderTopWidth: 1, borderTopColor: colors.divider },
                  pressed && styles.pressed,
                ]}
              >
                <ProfileCardInfo hideRing hideSpecialty profile={profile} />
                {renderProfileOverlay?.(profile)}
              </Pressable>
            ))}
          </ScrollViewWithGradients>
        </View>
      </Animated.View>
    </ModalPortal>
  );
}

/** Below the middle of the pill, as far as the window has room. */
function usePanelPlace(pill: Frame) {
  const window = useWindowDimensions();
  const { bottom } = useAppInsets();
  const width = Math.min(WIDTH, window.width - 2 * EDGE);
  const pillCenter = pill.x + pill.width / 2;
  const left = Math.max(EDGE, Math.min(pillCenter - width / 2, window.width - width - EDGE));
  const top = pill.y + pill.height + GAP;
  const maxHeight = Math.min(HEIGHT, window.height - top - bottom - EDGE);
  return { panel: { left, top, width, maxHeight }, arrowLeft: pillCenter - left - ARROW };
}

function usePopoverMotion(onClose: () => void) {
  const [backdrop] = useState(() => new Animated.Value(0));
  const [panel] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (isReducedMotion()) panel.setValue(1);
    else Animated.spring(panel, { toValue: 1, speed: 15, useNativeDriver }).start();
    Animated.timing(backdrop, { toValue: BACKDROP_OPACITY, duration: FADE_MS, useNativeDriver }).start();
  }, [backdrop, panel]);

  const dismiss = () => {
    const rest = { restDisplacementThreshold: 0.1, restSpeedThreshold: 1 };
    Animated.parallel([
      Animated.timing(backdrop, { toValue: 0, duration: FADE_MS, useNativeDriver }),
      isReducedMotion()
        ? Animated.timing(panel, { toValue: 0, duration: 0, useNativeDriver })
        : Animated.spring(panel, { toValue: 0, speed: 20, ...rest, useNativeDriver }),
    ]).start(onClose);
  };

  const translateY = panel.interpolate({ inputRange: [0, 1], outputRange: [-10, 0] });
  const scale = panel.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] });
  const panelStyle = { opacity: panel, transform: [{ translateY }, { scale }] };
  return { backdropOpacity: backdrop, panelStyle, dismiss };
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  panel: { position: 'absolute' },
  arrow: {
    position: 'absolute',
    top: -ARROW,
    borderWidth: ARROW,
    borderTopWidth: 0,
    borderColor: 'transparent',
  },
  list: { flexShrink: 1, padding: 10, borderRadius: 40, overflow: 'hidden' },
  option: { justifyContent: 'center', paddingHorizontal: 20, paddingVertical: 10 },
  pressed: { opacity: 0.6 },
});
