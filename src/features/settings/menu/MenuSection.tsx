import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { HelpArticleId } from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Rows that belong together, with a line below them. */
export function MenuSection({ children }: { readonly children: ReactNode }) {
  return (
    <>
      {children}
      <MenuDivider />
    </>
  );
}

export function MenuDivider() {
  const { colors } = useTheme();
  return <View style={[styles.divider, { backgroundColor: colors.divider }]} />;
}

interface MenuHeadingProps {
  readonly helpArticleId?: HelpArticleId;
  readonly children: ReactNode;
}

export function MenuHeading({ helpArticleId, children }: MenuHeadingProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.heading}>
      {typeof children === 'string' ? (
        <Text accessibilityRole="header" numberOfLines={1} size={16} weight={600}>
          {children}
        </Text>
      ) : (
        children
      )}
      {helpArticleId ? (
        <HelpDocIcon articleId={helpArticleId} color={colors.muted} display="modal" size={14} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, marginVertical: 20 },
  heading: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingRight: 18,
    paddingBottom: 4,
    paddingLeft: 28,
  },
});
