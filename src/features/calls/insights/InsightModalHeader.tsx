import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface InsightModalHeaderProps {
  readonly title: ReactNode;
  /** Stands after the title. */
  readonly extraContent?: ReactNode;
}

/** Heads a sheet that explains a figure. */
export function InsightModalHeader({ title, extraContent }: InsightModalHeaderProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" color={colors.fg} size={20} weight={600}>
        {title}
      </Text>
      {extraContent}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingVertical: 30, paddingLeft: 30 },
});
