import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { dismissKeyboard } from '@/platform/keyboard';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { BottomInsetSpacer } from './BottomInsetSpacer';

interface DialogContentProps {
  /** A text or a view; `null` leaves the row out. */
  readonly title?: ReactNode;
  readonly message?: ReactNode;
  /** The buttons. */
  readonly children: ReactNode;
}

/** What an alert and a confirmation have in common: a title, a message, and buttons below them. */
export function DialogContent({ title, message, children }: DialogContentProps) {
  const { colors } = useTheme();
  useEffect(dismissKeyboard, []);

  return (
    <>
      <View style={styles.block}>
        {title === null ? null : (
          <View style={styles.title}>
            {typeof title === 'string' ? (
              <Text accessibilityRole="header" color={colors.fg} size={18} weight={600}>
                {title}
              </Text>
            ) : (
              title
            )}
          </View>
        )}
        {message === null ? null : (
          <View style={styles.message}>
            {typeof message === 'string' ? (
              <Text color={colors.semiMuted} lineHeight={1.3} size={16}>
                {message}
              </Text>
            ) : (
              message
            )}
          </View>
        )}
        {children}
      </View>
      <BottomInsetSpacer />
    </>
  );
}

const styles = StyleSheet.create({
  block: { padding: 30 },
  title: { paddingBottom: 10 },
  message: { paddingBottom: 20 },
});
