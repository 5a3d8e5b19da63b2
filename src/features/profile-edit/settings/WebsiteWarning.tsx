import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { SELF_PROMO_WEBSITE_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModal } from '@/ui/help/HelpDocModal';
import { AlertBox } from '@/ui/theme/AlertBox';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';

/** Some sites may be saved, but profiles don't show them. */
export function WebsiteWarning() {
  const [isReading, , open, close] = useToggleState(false);
  return (
    <SlideIn style={styles.warning}>
      <AlertBox type="warning">
        <Text lineHeight={1.3} size={16}>
          {t('websiteWillNotShowInProfile')}
        </Text>
        <View style={styles.button}>
          <SimpleButton height={32} onPress={open} style="outline" textSize={14}>
            {t('learnMore')}
          </SimpleButton>
        </View>
      </AlertBox>
      {isReading ? (
        <HelpDocModal articleId={SELF_PROMO_WEBSITE_ARTICLE_ID} closeLabel={t('done')} onClose={close} />
      ) : null}
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  warning: { paddingBottom: 20 },
  button: { width: 150, paddingTop: 10 },
});
