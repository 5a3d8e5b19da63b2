import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { MESSAGING_LIMITS_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { HelpCircleOutlineIcon } from '@/ui/icons/HelpCircleOutlineIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Why a member can't write, with the whole story a press away. */
export function OutlineBox({ title, children }: { readonly title: string; readonly children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.box, { borderColor: colors.divider }]}>
      <View style={styles.header}>
        <Text accessibilityRole="header" size={18} style={styles.title} weight={600}>
          {title}
        </Text>
        <HelpDocModalToggle
          accessibilityLabel={t('help')}
          articleId={MESSAGING_LIMITS_ARTICLE_ID}
          closeLabel={t('close')}
          hitSlop={14}
        >
          <HelpCircleOutlineIcon color={colors.semiMuted} size={16} />
        </HelpDocModalToggle>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { maxWidth: 360, gap: 15, padding: 20, borderWidth: 1, borderRadius: 10 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flexGrow: 1, flexShrink: 1 },
});
