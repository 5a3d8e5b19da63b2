import { StyleSheet, View } from 'react-native';

import {
  JOB_APPLICATIONS_CLOSE_DAYS_NORMAL,
  JOB_APPLICATIONS_CLOSE_DAYS_URGENT,
  JOB_POST_CLOSE_DAYS,
} from '@/domain/jobs/jobPostRules';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';

import { postJobWords } from '../postJobWords';
import type { StepPropsWithPost } from '../steps/stepProps';
import { withJobPost } from '../steps/withJobPost';
import { BulletItem } from './BulletItem';

/** Tells how long a post lives. */
export const NoDeadPostsStep = withJobPost(NoDeadPostsStepContent);

function NoDeadPostsStepContent({ jobPost, onContinue }: StepPropsWithPost<'noDeadPosts'>) {
  const days =
    jobPost.timeline === 'urgent' ? JOB_APPLICATIONS_CLOSE_DAYS_URGENT : JOB_APPLICATIONS_CLOSE_DAYS_NORMAL;
  return (
    <StartStepLayout buttons={<ContinueButton label={postJobWords.soundsGood} onPress={onContinue} />}>
      <View style={styles.content}>
        <Text aria-hidden size={60}>
          🪴
        </Text>
        <StartStepHeading title={postJobWords.keepJobsFresh} />
        <View style={styles.list}>
          <BulletItem emoji="👀">{postJobWords.respond}</BulletItem>
          <BulletItem emoji="⏳">
            {`Applications close after ${days} days. Posts expire ${JOB_POST_CLOSE_DAYS} days after that`}
          </BulletItem>
          <BulletItem emoji={'\u267b\ufe0f'}>{postJobWords.repost}</BulletItem>
        </View>
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 30 },
  list: { width: 290 },
});
