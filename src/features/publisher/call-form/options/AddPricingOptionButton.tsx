import { StyleSheet, View } from 'react-native';

import { SimpleButton } from '@/ui/controls/SimpleButton';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface AddPricingOptionButtonProps {
  readonly label: string;
  readonly onPress: () => void;
}

export function AddPricingOptionButton({ label, onPress }: AddPricingOptionButtonProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.button}>
      <SimpleButton height={36} onPress={onPress} style="outline">
        <View style={styles.label}>
          <PlusThinIcon color={colors.fg} size={12} />
          <Text color={colors.fg} size={14} weight={500}>
            {label}
          </Text>
        </View>
      </SimpleButton>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 120 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 4 },
});
