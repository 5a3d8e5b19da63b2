import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { useAlertText } from '@/platform/announce';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';

import { Text } from './Text';
import { useTheme } from './themes';

const alertTypes = {
  error: { bandColor: 'errorBg', iconColorName: 'errorFg', Icon: ErrorFilledIcon },
  warning: { bandColor: 'warningBg', iconColorName: 'warningFg', Icon: ErrorFilledIcon },
  info: { bandColor: 'panel2', iconColorName: 'offFg', Icon: InfoCircleOutlineIcon },
} as const;

interface AlertBoxProps {
  readonly type: keyof typeof alertTypes;
  readonly icon?: ReactNode;
  readonly iconColor?: string;
  /** The colour of the strip with the icon and of the frame. */
  readonly color?: string;
  readonly contentBg?: string;
  readonly padding?: number;
  readonly textSize?: number;
  readonly children?: ReactNode;
}

/** A notice among the content of a screen. */
export function AlertBox(props: AlertBoxProps) {
  const { type, icon, iconColor, color, contentBg, padding = 15, textSize = 15, children } = props;
  const { colors } = useTheme();
  if (!Object.hasOwn(alertTypes, type)) throw new InvariantError(`Invalid alert box type: ${type}`);

  const isNews = type !== 'info';
  useAlertText(isNews && typeof children === 'string' ? children : '');
  const { bandColor, iconColorName, Icon } = alertTypes[type];
  const band = color ?? colors[bandColor];

  return (
    <View
      accessibilityRole={isNews ? 'alert' : undefined}
      style={[styles.box, { backgroundColor: band, borderColor: band }]}
    >
      <View style={{ padding: padding - 5 }}>
        {icon ?? <Icon color={iconColor ?? colors[iconColorName]} size={24} />}
      </View>
      <View style={[styles.content, { padding, backgroundColor: contentBg ?? colors.bg }]}>
        {typeof children === 'string' ? (
          <Text color={colors.fg} lineHeight={1.3} size={textSize}>
            {children}
          </Text>
        ) : (
          children
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderRadius: 10 },
  content: { flex: 1, borderTopRightRadius: 10, borderBottomRightRadius: 10 },
});
