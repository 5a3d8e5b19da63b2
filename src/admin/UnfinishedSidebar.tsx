import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppInsets } from '@/platform/safeArea';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface UnfinishedSidebarProps {
  /** What it will be about, in the plural. */
  readonly subject: string;
  readonly id: number | null;
  /** The screen. */
  readonly children: ReactNode;
}

/** Stands where staff will find their tools, and says so. */
export function UnfinishedSidebar({ subject, id, children }: UnfinishedSidebarProps) {
  const { colors } = useTheme();
  const { bottom } = useAppInsets();
  return (
    <View style={styles.frame}>
      <View style={styles.screen}>{children}</View>
      <View style={{ padding: 10, paddingBottom: 10 + bottom, backgroundColor: colors.panel1 }}>
        <Text center color={colors.muted} size={12}>
          {id ? `ID ${id}. ` : ''}We are still building the staff tools for {subject}.
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 }, screen: { flex: 1 } });
