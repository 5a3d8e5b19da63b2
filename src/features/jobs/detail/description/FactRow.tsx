import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { IconProps } from '@/ui/icons/iconProps';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export interface JobFact {
  readonly icon: ComponentType<IconProps>;
  readonly text: string;
  /** Asks for a second look. */
  readonly isWarning?: boolean;
}

export function FactRow({ icon: Icon, text, isWarning }: JobFact) {
  const { colors } = useTheme();
  const color = isWarning ? colors.inlineAlertTextFg : colors.slightlyMuted;
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <Icon color={color} size={20} />
      </View>
      <Text color={color} lineHeight={1.4} size={16} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  icon: { paddingTop: 1 },
  text: { flex: 1 },
});
