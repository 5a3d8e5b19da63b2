import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { RequiredMarker } from '@/ui/controls/RequiredMarker';
import type { IconProps } from '@/ui/icons/iconProps';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export const FIELD_LINE_HEIGHT = 38;

interface FieldLineProps {
  readonly icon: ComponentType<IconProps>;
  readonly label: string;
  readonly required?: boolean;
}

/** Names a field of a photo. */
export function FieldLine({ icon: Icon, label, required }: FieldLineProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.line}>
      <View style={styles.icon}>
        <Icon color={colors.semiMuted} size={14} />
      </View>
      <Text color={colors.semiMuted} size={14}>
        {label}
      </Text>
      {required ? <RequiredMarker textSize={12} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    height: FIELD_LINE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    pointerEvents: 'none', // a press is meant for the field, which a browser draws below
  },
  icon: { width: 27, alignItems: 'center' },
});
