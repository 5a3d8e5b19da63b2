import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import { SUBMITTER_PROTECTION_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ChatCard } from '../chat/ChatCard';

/** Why to stay on the service, where somebody talks to a publisher. */
export function SubmissionSafetyNoticeChatItem() {
  const { colors } = useTheme();
  return (
    <ChatCard>
      <Text size={14} style={styles.title} weight={600}>
        {t('protectYourself')}
      </Text>
      <HelpDocModalToggle articleId={SUBMITTER_PROTECTION_ARTICLE_ID} closeLabel={t('done')}>
        {(open) => (
          <Text lineHeight={1.4} size={14}>
            {t('alwaysCommunicateOnPelgra')}.{' '}
            <Text accessibilityRole="link" color={colors.mutedText} onPress={open} textDecoration="underline">
              {t('learnMoreRegularCase')}
            </Text>
          </Text>
        )}
      </HelpDocModalToggle>
    </ChatCard>
  );
}

const styles = StyleSheet.create({ title: { paddingBottom: 5 } });
