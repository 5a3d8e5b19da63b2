import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { AttachmentIcon } from '@/ui/icons/AttachmentIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface AddJobAttachmentButtonProps {
  /** Files are being picked. */
  readonly selecting: boolean;
  readonly onPress: () => void;
}

export function AddJobAttachmentButton({ selecting, onPress }: AddJobAttachmentButtonProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      disabled={selecting}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.icon}>
        {selecting ? <Spinner2 /> : <AttachmentIcon color={colors.fg} size={20} />}
      </View>
      <Text color={selecting ? colors.semiMuted : colors.slightlyMuted}>{t('addAttachments')}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  icon: { width: 20, height: 20 },
  pressed: { opacity: 0.6 },
});
