import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { Heading } from '@/ui/theme/Heading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface StatusNoticeProps {
  readonly emoji: string;
  readonly title: string;
  readonly text: string;
  readonly articleId: string;
  readonly bg: string;
  readonly children?: ReactNode;
}

/** Why an application does not go its usual way. */
export function StatusNotice({ emoji, title, text, articleId, bg, children }: StatusNoticeProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.card, { backgroundColor: bg }]}>
      <Text aria-hidden size={36}>
        {emoji}
      </Text>
      <Heading center>{title}</Heading>
      <Text center lineHeight={1.3} size={14}>
        {text}
      </Text>
      <HelpDocModalToggle articleId={articleId}>
        {(open) => (
          <UnderlineButton color={colors.fg} onPress={open} textSize={14}>
            {t('learnMore')}
          </UnderlineButton>
        )}
      </HelpDocModalToggle>
      {children ? <View style={styles.buttons}>{children}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 6, padding: 20, borderRadius: 10 },
  buttons: { width: '100%', maxWidth: 400, marginTop: 6 },
});
