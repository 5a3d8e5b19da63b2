import { StyleSheet } from 'react-native';

import { Text } from '@/ui/theme/Text';

/** The header of the sheets that the staff's sidebar opens. */
export function SheetTitle({ children }: { readonly children: string }) {
  return (
    <Text accessibilityRole="header" center size={18} style={styles.title} weight={600}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: 20, paddingTop: 14, paddingBottom: 8 } });
