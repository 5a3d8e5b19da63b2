import { StyleSheet } from 'react-native';

import { PressableRow } from '@/ui/controls/settings/PressableRow';
import { Text } from '@/ui/theme/Text';

interface DebugMenuEntryProps {
  readonly label: string;
  readonly onPress: () => void;
}

export function DebugMenuEntry({ label, onPress }: DebugMenuEntryProps) {
  return (
    <PressableRow accessibilityRole="button" onPress={onPress} style={styles.row}>
      <Text size={16}>{label}</Text>
    </PressableRow>
  );
}

const styles = StyleSheet.create({ row: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 20 } });
