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
  const title = (
    <Text accessibilityRole="header" color={colors.fg} size={24} weight={600}>
      {children}
    </Text>
  );
  if (!helpArticleId) return title;
  return (
    <View style={styles.row}>
      <HelpDocIcon
        articleId={helpArticleId}
        color={colors.muted}
        display="modal"
        label={title}
        labelPosition="left"
        size={16}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'flex-start' } });
