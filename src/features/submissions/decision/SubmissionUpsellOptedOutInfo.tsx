import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getSubmissionPath } from '@/domain/submissions/getSubmissionPath';
import { ChatCard } from '@/features/messaging/chat/ChatCard';
import { getContactRoute } from '@/navigation/routeHelpers';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { UPSELL_INFO_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { TextLink } from '@/ui/navigation/Link';
import { T } from '@/ui/theme/T';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useSubmissionContext } from '../SubmissionContext';

/** Reminds the submitter that the publisher should offer them nothing for money. */
export function SubmissionUpsellOptedOutInfo() {
  const { submission } = useSubmissionContext();
  const { colors } = useTheme();
  const contact = getContactRoute({
    subject: `Unwanted upsell from ${submission.category.owner.fullName} for submission ${submission.id}`,
    path: getSubmissionPath(submission),
  });

  return (
    <ChatCard style={{ borderColor: colors.darkDivider }}>
      <Text lineHeight={1.3} size={14} weight={500}>
        {t('youHaveOptedOutOfUpsells')}
      </Text>
      <Text color={colors.mutedText} lineHeight={1.4} size={12} style={styles.contact}>
        <T
          components={[{ component: TextLink, props: { ...contact, textDecoration: 'underline' } }]}
          id="contactPelgraUnwantedUpsells"
        />
      </Text>
      <View style={styles.button}>
        <HelpDocModalToggle articleId={UPSELL_INFO_ARTICLE_ID} closeLabel={t('done')}>
          {(open) => (
            <SimpleButton
              height={28}
              onPress={open}
              outlineColor={colors.darkDivider}
              style="outline"
              textSize={12}
            >
              {t('learnMore')}
            </SimpleButton>
          )}
        </HelpDocModalToggle>
      </View>
    </ChatCard>
  );
}

const styles = StyleSheet.create({
  contact: { marginTop: 5 },
  button: { width: 120, marginTop: 10 },
});
