import { StyleSheet, View } from 'react-native';

import { useIsJobsLaunched } from '@/features/jobs/useIsJobsLaunched';
import { getStartRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';

import { postJobWords } from '../postJobWords';

/** Visitors sign up before they post. */
export function PostJobLoggedOutContent() {
  const router = useRouter();
  const isLaunched = useIsJobsLaunched();
  return (
    <StartStepLayout>
      <View style={styles.content}>
        <Text aria-hidden center size={60}>
          {isLaunched ? '😍' : '🤫'}
        </Text>
        <StartStepHeading
          subtitle={postJobWords.hireText}
          title={isLaunched ? postJobWords.findYourCollaborator : postJobWords.getEarlyAccess}
        />
        <SimpleButton
          onPress={() => router.navigate(getStartRoute({ target: '/post-job', source: 'postJobPage' }))}
          style="primary"
        >
          {postJobWords.postAJob}
        </SimpleButton>
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ content: { gap: 30 } });
