import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { HelpArticleId } from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface EditableSettingHeadingProps {
  readonly children: string;
  readonly helpArticleId?: HelpArticleId;
  /** Stands at the end of the row. */
  readonly rightContent?: ReactNode;
}

/** Names a group of settings. */
export function EditableSettingHeading(props: EditableSettingHeadingProps) {
  const { children, helpArticleId, rightContent } = props;
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" color={colors.muted} size={14} style={styles.text} weight={500}>
          {children.toUpperCase()}
        </Text>
        {helpArticleId ? (
          <HelpDocIcon articleId={helpArticleId} color={colors.muted} display="modal" size={16} />
        ) : null}
      </View>
      {rightContent}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingBottom: 10, paddingLeft: 10 },
  heading: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { flexShrink: 1 },
});
