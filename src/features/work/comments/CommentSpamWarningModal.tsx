import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { BottomInsetSpacer } from '@/ui/dialogs/BottomInsetSpacer';
import { ShortModal } from '@/ui/dialogs/ShortModal';
import { COMMENT_ETIQUETTE_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModal } from '@/ui/help/HelpDocModal';
import { Text } from '@/ui/theme/Text';
import { ThemeProvider, type ThemeType, useTheme } from '@/ui/theme/themes';

import type { CommentSpamError } from './getCommentSpamError';

interface CommentSpamWarningModalProps {
  readonly spamErrorType: CommentSpamError;
  readonly theme?: ThemeType;
  readonly onClose: () => void;
}

/** Says why a comment was refused, and how to write one that is not. */
export function CommentSpamWarningModal({ theme, ...props }: CommentSpamWarningModalProps) {
  const currentTheme = useTheme().theme;
  return (
    <ThemeProvider type={theme ?? currentTheme}>
      <SpamWarning {...props} />
    </ThemeProvider>
  );
}

function SpamWarning({ spamErrorType, onClose }: Omit<CommentSpamWarningModalProps, 'theme'>) {
  const { colors } = useTheme();
  const [isArticleOpen, setIsArticleOpen] = useState(false);
  // The warning lies above all other sheets, so it makes room for the article.
  if (isArticleOpen) {
    return (
      <HelpDocModal
        articleId={COMMENT_ETIQUETTE_ARTICLE_ID}
        closeLabel={t('done')}
        onClose={() => setIsArticleOpen(false)}
      />
    );
  }

  const isLong = spamErrorType === 'longCommentSpamError';
  return (
    <ShortModal accessibilityLabel={t('potentialSpamDetected')} height="auto" onClose={onClose} zIndex={3}>
      {(close) => (
        <View style={styles.content}>
          <Text accessibilityRole="header" color={colors.fg} size={18} weight={600}>
            {t('potentialSpamDetected')}
          </Text>
          <Text color={colors.mutedText} lineHeight={1.3} size={16} style={styles.message}>
            {t(isLong ? 'longCommentSpamMessage' : 'shortCommentSpamMessage')}
          </Text>
          <SimpleButton onPress={close} style="primary">
            {t('ok')}
          </SimpleButton>
          <SimpleButton onPress={() => setIsArticleOpen(true)} style="outline">
            {t('learnMore')}
          </SimpleButton>
          <BottomInsetSpacer />
        </View>
      )}
    </ShortModal>
  );
}

const styles = StyleSheet.create({
  content: { padding: 30, gap: 8 },
  message: { marginBottom: 12 },
});
