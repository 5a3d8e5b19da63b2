import { t } from '@/core/texts/translations';
import { getCleanName } from '@/domain/profile/profileNames';
import { InertView } from '@/platform/InertView';
import { getTextColorStyle, SimpleButton } from '@/ui/controls/SimpleButton';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { JOBS_APPLICANT_FAQ_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { Link } from '@/ui/navigation/Link';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { JobPost } from '../jobPost';
import { getJobConversationRoute } from './getJobConversationRoute';

interface JobPostQuestionsProps {
  readonly jobPost: JobPost;
  readonly isClient: boolean;
}

/** Where a member finds answers: in the help center, or from the client. */
export function JobPostQuestions({ jobPost, isClient }: JobPostQuestionsProps) {
  const { theme } = useTheme();
  const { fullName, defaultSpecialtyName, organizationAccountType } = jobPost.posterProfile;
  const name = getCleanName(fullName, defaultSpecialtyName, organizationAccountType);
  const label = t('contactSomebody', { name });
  const explain = () => void showAlertDialog({ message: t('viewersCanContactYou') });

  const contactButton = (
    <SimpleButton accessibilityLabel={label} height={32} onPress={explain} style="outline">
      <Text
        center
        color={getTextColorStyle(theme, 'outline', false).color}
        numberOfLines={1}
        size={14}
        weight={500}
      >
        {label}
      </Text>
    </SimpleButton>
  );

  return (
    <EvenlySplitRow spacer={10}>
      <HelpDocModalToggle articleId={JOBS_APPLICANT_FAQ_ARTICLE_ID}>
        {(open) => (
          <SimpleButton height={32} onPress={open} style="outline" textSize={14}>
            {t('faq')}
          </SimpleButton>
        )}
      </HelpDocModalToggle>
      {isClient ? (
        contactButton
      ) : (
        <Link accessibilityLabel={label} hitSlop={6} {...getJobConversationRoute(jobPost)}>
          <InertView inert>{contactButton}</InertView>
        </Link>
      )}
    </EvenlySplitRow>
  );
}
