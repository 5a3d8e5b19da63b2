import { StyleSheet, View } from 'react-native';

import type { HelpArticleId } from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface SettingsSectionTitleProps {
  readonly children: string;
  readonly helpArticleId?: HelpArticleId;
}

/** The title of a section of the settings. */
export function SettingsSectionTitle({ children, helpArticleId }: SettingsSectionTitleProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" color={colors.fg} size={24} style={styles.title} weight={600}>
        {children}
      </Text>
      {helpArticleId ? (
        <HelpDocIcon articleId={helpArticleId} color={colors.muted} display="modal" size={16} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  title: { flexShrink: 1 },
});
