import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { getCleanProfileName } from '@/domain/profile/profileNames';
import { hasLeftPelgra } from '@/domain/profile/profileRules';
import { InertView } from '@/platform/InertView';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { JOBS_APPLICANT_FAQ_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { Link } from '@/ui/navigation/Link';

import { getJobConversationRoute } from './getJobConversationRoute';

interface JobPostQuestionsProps {
  readonly jobPost: JobPost;
  readonly isClient: boolean;
}

/** Where a member finds answers: in the help center, or from the client. */
export function JobPostQuestions({ jobPost, isClient }: JobPostQuestionsProps) {
  const label = t('contactSomebody', { name: getCleanProfileName(jobPost.posterProfile) });
  const explain = () => void showAlertDialog({ message: t('viewersCanContactYou') });

  const contactButton = (
    <SimpleButton height={32} onPress={explain} style="outline" textSize={14}>
      {label}
    </SimpleButton>
  );

  return (
    <View style={styles.row}>
      <View style={styles.faq}>
        <HelpDocModalToggle articleId={JOBS_APPLICANT_FAQ_ARTICLE_ID}>
          {(open) => (
            <SimpleButton height={32} onPress={open} style="outline" textSize={14}>
              {t('faq')}
            </SimpleButton>
          )}
        </HelpDocModalToggle>
      </View>
      {hasLeftPelgra(jobPost.posterProfile) ? null : (
        <View style={styles.contact}>
          {isClient ? (
            contactButton
          ) : (
            <Link accessibilityLabel={label} hitSlop={6} {...getJobConversationRoute(jobPost)}>
              <InertView inert>{contactButton}</InertView>
            </Link>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  faq: { width: 90 },
  contact: { flex: 1 }, // names are long
});
