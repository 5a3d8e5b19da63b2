import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Invites the first comment. */
export function NoCommentsContent() {
  const { colors } = useTheme();
  return (
    <View style={styles.center}>
      <Text accessibilityRole="header" center color={colors.fg} size={24} weight={600}>
        {t('noCommentsTitle')}
      </Text>
      <Text center color={colors.mutedText} size={16} style={styles.description} weight={500}>
        {t('noCommentsDescription')}
      </Text>
    </View>
  );
}

/** Stands in the place of the comments of a private work. */
export function CommentsDisabled() {
  const { colors } = useTheme();
  return (
    <View style={[styles.center, styles.disabled]}>
      <Text center color={colors.mutedText} size={16} style={styles.disabledText}>
        {t('commentsDisabledForPrivatePhotos')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center', paddingVertical: 50, gap: 10 },
  description: { width: 250 },
  disabled: { height: 200, paddingVertical: 0 },
  disabledText: { maxWidth: 200 },
});
