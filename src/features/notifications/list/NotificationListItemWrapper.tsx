import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Keeps a row readable on a wide screen. */
export function NotificationListItemWrapper({ children }: { readonly children: ReactNode }) {
  return (
    <View style={styles.line}>
      <View style={styles.column}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { alignItems: 'center' },
  column: { width: '100%', maxWidth: 500 },
});
