import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/translations';
import { Hoverable } from '@/ui/controls/Hoverable';
import { Tooltip } from '@/ui/controls/Tooltip';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { DarkTheme, LightTheme } from '@/ui/theme/themes';

import {
  type SensitiveContent,
  SensitiveContentQuickSettingsModal,
} from './SensitiveContentQuickSettingsModal';

/** The parts of the cover, by the room there is for them. */
const SIZES = {
  small: {
    label: { icon: 16, gap: 5, text: 10 },
    optionsText: null,
    toggle: { padding: 5, width: 60, pillPadding: 3, text: 11 },
    badge: { padding: 5, pillPadding: 4, icon: 11 },
  },
  medium: {
    label: { icon: 18, gap: 5, text: 12 },
    optionsText: 10,
    toggle: { padding: 10, width: 90, pillPadding: 5, text: 12 },
    badge: { padding: 10, pillPadding: 5, icon: 15 },
  },
  large: {
    label: { icon: 22, gap: 10, text: 16 },
    optionsText: 12,
    toggle: { padding: 20, width: 150, pillPadding: 8, text: 14 },
    badge: { padding: 20, pillPadding: 6, icon: 17 },
  },
} as const;

/** Both ways to the options meet in the gap between them: a finger there does not open what is covered. */
const OPTIONS_SLOP = 10;

type OverlaySize = keyof typeof SIZES;

export function getOverlaySize(width: number): OverlaySize {
  if (width < 250) return 'small';
  return width < 500 ? 'medium' : 'large';
}

export interface SensitiveContentOverlayProps {
  readonly size: OverlaySize;
  /** The member sees this item, or everything. */
  readonly showSensitive: boolean | null;
  /** Null while everything shows anyway. */
  readonly toggleShowSensitive: (() => void) | null;
  readonly content?: SensitiveContent | null;
  /** Loads the item again once its mark is cleared; without it the mark stays. */
  readonly onRefreshContent?: (() => void) | null;
  readonly color?: string;
  readonly backgroundComponent?: ReactNode;
  readonly sensitiveContentLabel?: string;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly buttonTop?: number;
  readonly buttonLeft?: number;
  /** Has no effect: every cover hides the whole picture. */
  readonly showBlur?: boolean;
}

/** Covers a picture until the member wants to see it. Presses beside its buttons reach what lies below. */
export function SensitiveContentOverlay(props: SensitiveContentOverlayProps) {
  const { size, showSensitive, toggleShowSensitive, content, onRefreshContent } = props;
  const { buttonTop = 0, buttonLeft = 0 } = props;
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const openSheet = () => setIsSheetOpen(true);

  const color = props.color ?? (size === 'small' ? darkColors.semiMuted : darkColors.fg);
  const label = props.sensitiveContentLabel ?? t('sensitiveContent');

  return (
    <View style={[styles.frame, props.containerStyle]}>
      {toggleShowSensitive && !showSensitive ? (
        <>
          <View style={styles.background}>
            {props.backgroundComponent ?? <View style={styles.defaultBackground} />}
          </View>
          <CoverLabel color={color} label={label} onPress={openSheet} size={size} />
        </>
      ) : null}
      <View style={[styles.corner, { top: buttonTop, left: buttonLeft }]}>
        {toggleShowSensitive ? (
          <ShowHideButton
            color={color}
            isShown={Boolean(showSensitive)}
            onPress={toggleShowSensitive}
            size={size}
          />
        ) : (
          <ShownBadge label={label} onPress={openSheet} size={size} />
        )}
      </View>
      {isSheetOpen ? (
        <LightTheme>
          <SensitiveContentQuickSettingsModal
            content={content}
            onClose={() => setIsSheetOpen(false)}
            onRefreshContent={onRefreshContent}
          />
        </LightTheme>
      ) : null}
    </View>
  );
}

interface CoverLabelProps {
  readonly size: OverlaySize;
  readonly label: string;
  readonly color: string;
  readonly onPress: () => void;
}

function CoverLabel({ size, label, color, onPress }: CoverLabelProps) {
  const { label: look, optionsText } = SIZES[size];
  const words = (
    <>
      <SensitiveContentIcon color={color} size={look.icon} />
      <Text center color={color} size={look.text} style={{ marginTop: look.gap }}>
        {label}
      </Text>
    </>
  );

  return (
    <View style={styles.label}>
      {optionsText === null ? (
        <View style={[styles.words, styles.open]}>{words}</View>
      ) : (
        <>
          <Pressable
            accessibilityRole="button"
            hitSlop={{ bottom: OPTIONS_SLOP }}
            onPress={onPress}
            style={styles.words}
          >
            {words}
          </Pressable>
          <Pressable
            accessibilityRole="button"
            hitSlop={OPTIONS_SLOP}
            onPress={onPress}
            style={styles.options}
          >
            <Text color={darkColors.fgTranslucent} size={optionsText}>
              {t('options')}
            </Text>
          </Pressable>
        </>
      )}
    </View>
  );
}

interface ShowHideButtonProps {
  readonly size: OverlaySize;
  readonly isShown: boolean;
  readonly color: string;
  readonly onPress: () => void;
}

function ShowHideButton({ size, isShown, color, onPress }: ShowHideButtonProps) {
  const look = SIZES[size].toggle;
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={16}
      onPress={onPress}
      style={{ minWidth: look.width, padding: look.padding }}
    >
      <View style={[styles.pill, isShown && styles.shownPill, { paddingVertical: look.pillPadding }]}>
        <Text
          center
          color={isShown ? darkColors.fgSlightlyTranslucent : color}
          numberOfLines={1}
          size={look.text}
          weight={500}
        >
          {t(isShown ? 'hide' : 'show')}
        </Text>
      </View>
    </Pressable>
  );
}

interface ShownBadgeProps {
  readonly size: OverlaySize;
  readonly label: string;
  readonly onPress: () => void;
}

/** Says why a sensitive picture is in sight. */
function ShownBadge({ size, label, onPress }: ShownBadgeProps) {
  const look = SIZES[size].badge;
  const tip = (
    <Text center color={darkColors.fg} lineHeight={1.3} size={12}>
      {label}
    </Text>
  );
  return (
    <Pressable
      accessibilityLabel={label}
      accessibilityRole="button"
      hitSlop={10}
      onPress={onPress}
      style={{ padding: look.padding }}
    >
      <Hoverable>
        {(isHovered) => (
          <DarkTheme>
            <Tooltip bg={darkColors.panel2} placement="top" tip={tip} visible={isHovered} width={150}>
              <View style={[styles.badge, { padding: look.pillPadding }]}>
                <SensitiveContentIcon color={darkColors.fgTranslucent} size={look.icon} />
              </View>
            </Tooltip>
          </DarkTheme>
        )}
      </Hoverable>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  background: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  defaultBackground: {
    flex: 1,
    backgroundColor: darkColors.panel2,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: darkColors.panel1,
  },
  label: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2 * OPTIONS_SLOP,
    paddingHorizontal: 10,
    pointerEvents: 'box-none',
  },
  words: { alignItems: 'center' },
  open: { pointerEvents: 'none' }, // to what lies below
  options: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: darkColors.fgVeryMutedTranslucent,
  },
  corner: { position: 'absolute' },
  pill: { paddingHorizontal: 6, borderRadius: 30, backgroundColor: 'rgba(0,0,0,0.5)' },
  shownPill: { backgroundColor: 'rgba(0,0,0,0.25)' },
  badge: { borderRadius: 30, backgroundColor: 'rgba(0,0,0,0.15)' },
});
