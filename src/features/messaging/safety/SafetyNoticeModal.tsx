import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { dismissKeyboard, onKeyboard } from '@/platform/keyboard';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal, ContentModalScrollView } from '@/ui/dialogs/ContentModal';
import { PRIVACY_SAFETY_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { useTheme } from '@/ui/theme/themes';

import { ChatSafetyNotice } from './ChatSafetyNotice';

/** How to stay safe, before somebody's first message. */
export function SafetyNoticeModal({ onClose }: { readonly onClose: () => void }) {
  const { colors } = useTheme();
  useEffect(() => {
    const timer = setTimeout(dismissKeyboard);
    // The chat below may open it once it knows that the member may write.
    const endKeyboard = onKeyboard((height) => {
      if (height > 0) dismissKeyboard();
    });
    return () => {
      clearTimeout(timer);
      endKeyboard();
    };
  }, []);

  return (
    <ContentModal accessibilityLabel={t('beSafeBeProfessional')} handleScroll={false} onClose={onClose}>
      {(dismiss) => (
        <ContentModalScrollView>
          <View style={styles.content}>
            <View style={styles.rules}>
              <ChatSafetyNotice baseTextSize={16} showLearnMore={false} />
            </View>
            <View style={styles.buttons}>
              <HelpDocModalToggle articleId={PRIVACY_SAFETY_ARTICLE_ID} closeLabel={t('done')}>
                {(open) => (
                  <SimpleButton onPress={open} style="outline">
                    {t('learnMore')}
                  </SimpleButton>
                )}
              </HelpDocModalToggle>
              <SimpleButton bg={colors.invertedBg} color={colors.invertedFg} onPress={dismiss} style="filled">
                {t('iUnderstand')}
              </SimpleButton>
            </View>
          </View>
        </ContentModalScrollView>
      )}
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20, padding: 30 },
  rules: { width: '100%', maxWidth: 450 },
  buttons: { width: '100%', maxWidth: 360, gap: 10 },
});
