import { StyleSheet, View } from 'react-native';

import { SwitchInput } from '@/ui/controls/SwitchInput';
import { Text } from '@/ui/theme/Text';

interface SettingSwitchProps {
  readonly label: string;
  readonly value: boolean;
  readonly onChange: (value: boolean) => void;
}

/** One thing that is on or off; the whole row answers to a press. */
export function SettingSwitch({ label, value, onChange }: SettingSwitchProps) {
  return (
    <SwitchInput accessibilityLabel={label} onChange={onChange} value={value}>
      <View style={styles.row}>
        <Text lineHeight={1.3} size={15}>
          {label}
        </Text>
      </View>
    </SwitchInput>
  );
}

const styles = StyleSheet.create({ row: { flex: 1, minHeight: 48, justifyContent: 'center' } });
