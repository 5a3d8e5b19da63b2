import { StyleSheet, View } from 'react-native';

import { getJobPostPreferences, jobPostHasPhysicalReferences } from '@/domain/jobs/jobPostRules';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { postJobFormWords } from '../postJobFormWords';
import { getNewAnswers } from '../steps/getNewAnswers';
import type { StepPropsWithPost } from '../steps/stepProps';
import { useStepFields } from '../steps/useStepFields';
import { withJobPost } from '../steps/withJobPost';
import { EditablePreferences } from './EditablePreferences';

/** Asks how a model should look. */
export const PreferencesStep = withJobPost(PreferencesStepContent);

function PreferencesStepContent({ jobPost, loading, onUpdate }: StepPropsWithPost<'preferences'>) {
  const [looks, changeLooks, news] = useStepFields(getJobPostPreferences(jobPost));
  const hasWishes = jobPostHasPhysicalReferences(looks);

  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          label={hasWishes ? undefined : postJobFormWords.noLooks}
          loading={loading}
          onPress={() => onUpdate(getNewAnswers(jobPost, looks))}
        />
      }
      contentAlign="top"
      isBusy={loading}
      paddingTop={100}
    >
      <StartStepHeading subtitle={postJobFormWords.looksSubtitle} title={postJobFormWords.looksTitle} />
      <View style={styles.list}>
        <EditablePreferences excludeGender news={news} onChange={changeLooks} values={looks} />
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ list: { marginTop: 30 } });
