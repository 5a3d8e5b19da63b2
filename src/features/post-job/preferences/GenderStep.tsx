import { StyleSheet, View } from 'react-native';

import { GenderChoiceButtons } from '@/features/onboarding/steps/GenderChoiceButtons';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { postJobFormWords } from '../postJobFormWords';
import type { StepPropsWithPost } from '../steps/stepProps';
import { useStepAnswer } from '../steps/useStepAnswer';
import { withJobPost } from '../steps/withJobPost';

/** Asks which models are sought. */
export const GenderStep = withJobPost(GenderStepContent);

function GenderStepContent({ jobPost, loading, onUpdate }: StepPropsWithPost<'gender'>) {
  const [gender, setGender] = useStepAnswer(jobPost.preferGender);
  return (
    <StartStepLayout>
      <StartStepHeading title={postJobFormWords.genderTitle} />
      <View style={styles.answers}>
        <GenderChoiceButtons
          disabled={loading}
          onSelect={(value) => {
            setGender(value);
            onUpdate(value);
          }}
          selectedGender={gender}
          unspecifiedLabel={postJobFormWords.noGenderPreference}
        />
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ answers: { marginTop: 30 } });
