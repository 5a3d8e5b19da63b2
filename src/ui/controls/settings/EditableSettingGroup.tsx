import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

/** Settings that belong together, one row for each. */
export function EditableSettingGroup({ children }: { readonly children?: ReactNode }) {
  const { colors } = useTheme();
  if (Children.count(children) === 0) return null;
  return (
    <View style={[styles.group, { borderColor: colors.divider }]}>
      {Children.map(children, (row) => (row ? <View>{row}</View> : null))}
    </View>
  );
}

const styles = StyleSheet.create({ group: { padding: 10, borderWidth: 1, borderRadius: 10 } });
