import { StyleSheet, View } from 'react-native';

import type { JobPost } from '@/domain/jobs/jobPost';
import { getJobPostPreferences, jobPostHasPhysicalReferences } from '@/domain/jobs/jobPostRules';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { postJobFormWords } from '../postJobFormWords';
import { JobPostStep } from '../steps/JobPostStep';
import type { PostJobStepViewProps } from '../steps/stepProps';
import { useStepAnswer } from '../steps/useStepAnswer';
import { EditablePreferences } from './EditablePreferences';

type PreferencesStepProps = PostJobStepViewProps['preferences'];

/** Asks how a model should look. */
export function PreferencesStep({ jobPostFetcher, ...props }: PreferencesStepProps) {
  return (
    <JobPostStep jobPostFetcher={jobPostFetcher}>
      {(jobPost) => <PreferencesStepContent {...props} jobPost={jobPost} />}
    </JobPostStep>
  );
}

interface PreferencesStepContentProps extends Pick<PreferencesStepProps, 'loading' | 'onUpdate'> {
  readonly jobPost: JobPost;
}

function PreferencesStepContent({ jobPost, loading, onUpdate }: PreferencesStepContentProps) {
  const [looks, setLooks, returns] = useStepAnswer(() => getJobPostPreferences(jobPost));
  const hasWishes = jobPostHasPhysicalReferences(looks);

  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          label={hasWishes ? undefined : postJobFormWords.noLooks}
          loading={loading}
          onPress={() => onUpdate(looks)}
        />
      }
      contentAlign="top"
      paddingTop={100}
    >
      <StartStepHeading subtitle={postJobFormWords.looksSubtitle} title={postJobFormWords.looksTitle} />
      <View style={styles.list}>
        <EditablePreferences
          excludeGender
          key={returns}
          onChange={(changes) => setLooks({ ...looks, ...changes })}
          values={looks}
        />
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ list: { marginTop: 30 } });
