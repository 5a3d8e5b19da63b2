import { StyleSheet, View } from 'react-native';

import { ClearButton } from '@/ui/controls/ClearButton';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** What was chosen, above the field that searches for something else. */
export function ChosenValue({ label, onClear }: { readonly label: string; readonly onClear: () => void }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.box, { backgroundColor: colors.panel3 }]}>
      <Text numberOfLines={1} size={16} style={styles.label} weight={500}>
        {label}
      </Text>
      <View style={styles.clear}>
        <ClearButton onPress={onClear} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    marginBottom: 4,
    paddingLeft: 15,
    borderRadius: 10,
  },
  label: { flex: 1 },
  clear: { width: 50, alignItems: 'center' },
});
