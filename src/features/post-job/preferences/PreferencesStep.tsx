import { StyleSheet, View } from 'react-native';

import { getJobPostPreferences, jobPostHasPhysicalReferences } from '@/domain/jobs/jobPostRules';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { postJobFormWords } from '../postJobFormWords';
import type { StepPropsWithPost } from '../steps/stepProps';
import { useStepAnswer } from '../steps/useStepAnswer';
import { withJobPost } from '../steps/withJobPost';
import { EditablePreferences } from './EditablePreferences';

/** Asks how a model should look. */
export const PreferencesStep = withJobPost(PreferencesStepContent);

function PreferencesStepContent({ jobPost, loading, onUpdate }: StepPropsWithPost<'preferences'>) {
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
