import { type ComponentType, createContext, type ReactNode, use, useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import type { RouteRecord } from '@/navigation/routeNames';
import { useMayOpen } from '@/navigation/useMayOpen';
import { impact } from '@/platform/haptics';
import { dismissKeyboard } from '@/platform/keyboard';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { BottomInsetSpacer } from './BottomInsetSpacer';
import { ShortModal, type ShortModalProps } from './ShortModal';

const ActionSheetContext = createContext<{ readonly onClose: () => void } | null>(null);

interface ActionSheetModalProps extends ShortModalProps {
  readonly title?: string;
  readonly subtitle?: string;
  readonly header?: ReactNode;
  /** The items and separators. */
  readonly children?: ReactNode;
  /** `null` shows no cancel button. */
  readonly cancelLabel?: string | null;
  readonly hapticFeedback?: boolean;
}

/** A list of actions in a sheet. */
export function ActionSheetModal(props: ActionSheetModalProps) {
  const {
    title,
    subtitle,
    header,
    children,
    cancelLabel = t('cancel'),
    hapticFeedback,
    ...modalProps
  } = props;
  const { onClose } = props;
  const { colors } = useTheme();
  const [sheet] = useState({ onClose });

  useEffect(() => {
    if (hapticFeedback !== false) impact();
    dismissKeyboard();
  }, [hapticFeedback]);

  return (
    <ShortModal accessibilityLabel={title ?? subtitle} height="auto" zIndex={2} {...modalProps}>
      <ActionSheetContext value={sheet}>
        {header}
        {title || subtitle ? (
          <View style={styles.heading}>
            {title ? (
              <Text accessibilityRole="header" center color={colors.semiMuted} size={16} weight={500}>
                {title}
              </Text>
            ) : null}
            {subtitle ? (
              <Text center color={colors.muted} size={14} weight={400}>
                {subtitle}
              </Text>
            ) : null}
          </View>
        ) : (
          <View style={styles.top} />
        )}
        {children}
        {cancelLabel ? (
          <View style={styles.cancel}>
            <SimpleButton onPress={onClose} style="outline">
              <Text color={colors.fg} size={18} weight={400}>
                {cancelLabel}
              </Text>
            </SimpleButton>
          </View>
        ) : null}
        <BottomInsetSpacer />
      </ActionSheetContext>
    </ShortModal>
  );
}

interface ActionSheetItemProps {
  readonly children?: ReactNode;
  readonly icon?: ComponentType<{ readonly size?: number; readonly color?: string }>;
  readonly iconSize?: number;
  /** Smaller and quieter. */
  readonly secondary?: boolean;
  readonly emphasized?: boolean;
  readonly destructive?: boolean;
  /** The action still runs, and can't be chosen again. */
  readonly loading?: boolean;
  readonly onSelect?: () => void;
  /** `false` keeps the sheet open below what the action opens. */
  readonly closeSheet?: boolean;
  /** Makes the row a link; the navigation closes the sheet. There is no row where the viewer may not go. */
  readonly routeName?: RouteRecord['routeName'];
  readonly routeParams?: RouteRecord['params'];
  /** Makes the row a link to an address outside the app. */
  readonly href?: string;
  readonly hrefAttrs?: Readonly<Record<string, string>>;
}

export function ActionSheetItem(props: ActionSheetItemProps) {
  const { children, icon: Icon, secondary, emphasized, destructive, onSelect, closeSheet, href } = props;
  const { iconSize = secondary ? 16 : 20, loading, routeName, routeParams } = props;
  const sheet = use(ActionSheetContext);
  const { colors } = useTheme();
  const mayFollow = useMayOpen(routeName && !href ? { routeName, params: routeParams } : null);
  if (!sheet) throw new InvariantError('Missing action sheet context');
  if (!mayFollow) return null;

  const select = () => {
    // The owner first removes the sheet: the action may open the next one.
    if (onSelect) setTimeout(onSelect);
    if (closeSheet !== false) sheet.onClose();
  };
  const labelColor = secondary ? colors.semiMuted : colors.fg;

  const row = (
    <View style={[styles.item, emphasized && { backgroundColor: colors.panel1 }]}>
      <View style={styles.icon}>
        {loading ? (
          <Spinner2 color={colors.semiMuted} />
        ) : Icon ? (
          <Icon color={destructive ? colors.destructiveFg : colors.semiMuted} size={iconSize} />
        ) : null}
      </View>
      <Text
        color={destructive ? colors.destructiveFg : labelColor}
        size={secondary ? 14 : 18}
        style={styles.label}
        weight={emphasized ? 600 : 400}
      >
        {children}
      </Text>
    </View>
  );

  if (href) return <Link href={href}>{row}</Link>;
  if (routeName)
    return (
      <Link params={routeParams} routeName={routeName}>
        {row}
      </Link>
    );
  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={loading}
      disabled={loading}
      hitSlop={{ top: 2, bottom: 2 }}
      onPress={select}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {row}
    </Pressable>
  );
}

export function ActionSheetSeparator() {
  const { colors } = useTheme();
  return (
    <View style={styles.separator}>
      <View style={[styles.line, { backgroundColor: colors.divider }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { padding: 20, paddingTop: 30, gap: 2 },
  top: { height: 40 },
  cancel: { padding: 30, paddingTop: 20 },
  item: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 40, paddingVertical: 12 },
  icon: { width: 50, alignItems: 'center' },
  label: { flex: 1 },
  pressed: { opacity: 0.6 },
  separator: { paddingHorizontal: 40, paddingVertical: 10 },
  line: { height: 1 },
});
