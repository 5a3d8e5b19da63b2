import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ShortModal } from '@/ui/dialogs/ShortModal';
import { PelgraBurst } from '@/ui/icons/PelgraBurst';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface PlaceholderSheetProps {
  readonly title: string;
  /** What will be there. */
  readonly promise: string;
  readonly onClose: () => void;
}

/** Stands where a sheet is still to come, and says what it will be. */
export function PlaceholderSheet({ title, promise, onClose }: PlaceholderSheetProps) {
  const { colors } = useTheme();
  return (
    <ShortModal accessibilityLabel={title} height="auto" onClose={onClose} zIndex={2}>
      {(close) => (
        <View style={styles.content}>
          <PelgraBurst height={40} width={40} />
          <Text accessibilityRole="header" center size={18} weight={600}>
            {title}
          </Text>
          <Text center lineHeight={1.4} size={16}>
            {promise}
          </Text>
          <Text center color={colors.mutedText} size={14}>
            We are still building this.
          </Text>
          <View style={styles.button}>
            <SimpleButton onPress={close} style="outline">
              {t('done')}
            </SimpleButton>
          </View>
        </View>
      )}
    </ShortModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, padding: 30 },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
