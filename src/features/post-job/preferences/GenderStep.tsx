import { StyleSheet, View } from 'react-native';

import type { JobPost } from '@/domain/jobs/jobPost';
import { GenderChoiceButtons } from '@/features/onboarding/steps/GenderChoiceButtons';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { postJobFormWords } from '../postJobFormWords';
import { JobPostStep } from '../steps/JobPostStep';
import type { PostJobStepViewProps } from '../steps/stepProps';
import { useStepAnswer } from '../steps/useStepAnswer';

type GenderStepProps = PostJobStepViewProps['gender'];

/** Asks which models are sought. */
export function GenderStep({ jobPostFetcher, ...props }: GenderStepProps) {
  return (
    <JobPostStep jobPostFetcher={jobPostFetcher}>
      {(jobPost) => <GenderStepContent {...props} jobPost={jobPost} />}
    </JobPostStep>
  );
}

interface GenderStepContentProps extends Pick<GenderStepProps, 'loading' | 'onUpdate'> {
  readonly jobPost: JobPost;
}

function GenderStepContent({ jobPost, loading, onUpdate }: GenderStepContentProps) {
  const [gender, setGender] = useStepAnswer(() => jobPost.preferGender);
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
