import { type ComponentType, type RefObject, useEffect, useRef } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { t } from '@/core/texts/translations';
import { EditWorkModal } from '@/features/add-work/EditWorkModal';
import type { Work } from '@/features/work/work';
import { NavigationListener } from '@/navigation/router';
import { impact } from '@/platform/haptics';
import { IconButton } from '@/ui/controls/IconButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { PositionedOverlay } from '@/ui/dialogs/PositionedOverlay';
import { EditIcon } from '@/ui/icons/EditIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { ModeratorIcon } from '@/ui/icons/ModeratorIcon';
import { MutedOffIcon } from '@/ui/icons/MutedOffIcon';
import { MutedOnIcon } from '@/ui/icons/MutedOnIcon';
import { palette } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { type ThemeType, useTheme } from '@/ui/theme/themes';

import { useToggleWorkMuted } from './useToggleWorkMuted';

const MENU_WIDTH = 260;

interface WorkModeratorButtonProps {
  readonly work: Work;
  /** The list that the work is shown in. */
  readonly collectionId: string | null;
  readonly iconSize: number;
  readonly pressableSize: number;
  /** "dark" over a photo. */
  readonly theme: ThemeType;
  readonly offColor?: string;
  readonly pressableProps?: Omit<PressableProps, 'children' | 'onPress' | 'style'>;
  /** Changes the square press area. */
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly onRefreshWork: () => void;
}

/** Closes the menu that is open, of all buttons. */
let closeOpenMenu: (() => void) | null = null;

/** For staff: shows whether a work is muted, and opens what they can do about it. */
export function WorkModeratorButton(props: WorkModeratorButtonProps) {
  const { work, iconSize, pressableSize, theme, offColor, pressableProps, containerStyle } = props;
  const triggerRef = useRef<View>(null);
  const [isOpen, , open, close] = useToggleState(false);
  const [isEditing, , edit, endEditing] = useToggleState(false);

  useEffect(() => {
    if (!isOpen) return undefined;
    closeOpenMenu = close;
    return () => {
      if (closeOpenMenu === close) closeOpenMenu = null;
    };
  }, [isOpen, close]);

  const press = () => {
    if (isOpen) {
      close();
      return;
    }
    closeOpenMenu?.();
    impact();
    open();
  };

  return (
    <>
      <IconButton
        {...pressableProps}
        aria-expanded={isOpen}
        box={pressableSize}
        label={t('moderate')}
        onPress={press}
        ref={triggerRef}
        style={containerStyle}
        {...(work.muted
          ? { icon: MutedOnIcon, color: palette.pink[500], size: iconSize + 4 }
          : {
              icon: ModeratorIcon,
              color: offColor ?? (theme === 'dark' ? '#ffffff44' : '#00000044'),
              size: iconSize,
            })}
      />
      {isOpen ? <ModeratorMenu onClose={close} onEdit={edit} triggerRef={triggerRef} work={work} /> : null}
      {isEditing ? <EditWorkModal onClose={endEditing} workSlug={work.slug} /> : null}
    </>
  );
}

interface ModeratorMenuProps {
  readonly work: Work;
  readonly triggerRef: RefObject<View | null>;
  readonly onEdit: () => void;
  readonly onClose: () => void;
}

function ModeratorMenu({ work, triggerRef, onEdit, onClose }: ModeratorMenuProps) {
  const { colors } = useTheme();
  const toggleMuted = useToggleWorkMuted();
  const select = (action: () => void) => () => {
    onClose();
    action();
  };

  return (
    <PositionedOverlay
      contentWidth={MENU_WIDTH}
      onClose={onClose}
      positionX="right"
      positionY="top"
      triggerViewRef={triggerRef}
    >
      <NavigationListener onNav={onClose} />
      <View style={[styles.menu, { backgroundColor: colors.panel1 }]}>
        <MenuItem icon={EditIcon} label={t('editThisPhoto')} onPress={select(onEdit)} />
        <MenuItem
          icon={work.muted ? MutedOnIcon : MutedOffIcon}
          iconColor={palette.pink[500]}
          label={t(work.muted ? 'unmuteInAllFeeds' : 'muteInAllFeeds')}
          onPress={select(() => void toggleMuted(work))}
        />
      </View>
    </PositionedOverlay>
  );
}

interface MenuItemProps {
  readonly icon: ComponentType<IconProps>;
  readonly iconColor?: string;
  readonly label: string;
  readonly onPress: () => void;
}

function MenuItem({ icon: Icon, iconColor, label, onPress }: MenuItemProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.item, pressed && styles.pressed]}
    >
      <Text align="right" color={colors.fg} size={16} style={styles.label}>
        {label}
      </Text>
      <View style={styles.icon}>
        <Icon color={iconColor ?? colors.semiMuted} size={16} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  menu: { width: MENU_WIDTH, padding: 10, borderRadius: 10 },
  item: { flexDirection: 'row', alignItems: 'center', padding: 10 },
  label: { flex: 1 },
  icon: { width: 24, marginLeft: 10, alignItems: 'center' },
  pressed: { opacity: 0.6 },
});
