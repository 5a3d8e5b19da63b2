import { StyleSheet, View } from 'react-native';

import { JOBS_UNDER_REVIEW_JOB_POST_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { SendIcon } from '@/ui/icons/SendIcon';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { useTheme } from '@/ui/theme/themes';

import { postJobWords } from '../postJobWords';
import type { StepPropsWithPost } from '../steps/stepProps';
import { withJobPost } from '../steps/withJobPost';

/** Tells how the new post goes out. */
export const CirculationStep = withJobPost(CirculationStepContent);

function CirculationStepContent({ jobPost, onContinue }: StepPropsWithPost<'circulation'>) {
  const { moderationStatus } = jobPost;
  const { colors } = useTheme();
  const isHeldBack = moderationStatus === 'under_review' || moderationStatus === 'restricted';
  return (
    <StartStepLayout buttons={<ContinueButton onPress={onContinue} />}>
      <View style={styles.content}>
        <SendIcon color={colors.accentLight} size={50} />
        <StartStepHeading
          subtitle={isHeldBack ? postJobWords.sentAfterReviewText : postJobWords.sendingText}
          title={isHeldBack ? postJobWords.sentAfterReview : postJobWords.sending}
        />
        {isHeldBack ? (
          <HelpDocIcon
            articleId={JOBS_UNDER_REVIEW_JOB_POST_ARTICLE_ID}
            color={colors.muted}
            label={postJobWords.aboutReviews}
            size={16}
          />
        ) : null}
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 20 } });
