import { StyleSheet, View } from 'react-native';

import { getJobExperienceLevelOptions } from '@/domain/jobs/jobOptions';
import type { JobExperienceLevel } from '@/domain/jobs/jobPost';
import { EmojiChoiceButton } from '@/ui/steps/EmojiChoiceButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { StepAnswerRow } from '@/ui/steps/StepAnswerRow';

import { postJobWords } from '../postJobWords';
import { JobPostStep } from '../steps/JobPostStep';
import type { PostJobStepViewProps } from '../steps/stepProps';
import { useStepAnswer } from '../steps/useStepAnswer';

export function ExperienceLevelStep(props: PostJobStepViewProps['experienceLevel']) {
  const { jobPostFetcher, loading, onUpdate } = props;
  const [chosen, setChosen] = useStepAnswer<JobExperienceLevel | null>(() => null);

  return (
    <JobPostStep jobPostFetcher={jobPostFetcher}>
      {({ preferExperienceLevel }) => (
        <StartStepLayout>
          <StartStepHeading title={postJobWords.experienceTitle} />
          <View accessibilityRole="radiogroup" style={styles.answers}>
            {getJobExperienceLevelOptions().map(({ value, ...look }) => {
              const isSelected = value === (chosen ?? preferExperienceLevel);
              return (
                <StepAnswerRow
                  disabled={loading}
                  key={value}
                  onPress={() => {
                    setChosen(value);
                    onUpdate(value);
                  }}
                  selected={isSelected}
                >
                  <EmojiChoiceButton {...look} selected={isSelected} />
                </StepAnswerRow>
              );
            })}
          </View>
        </StartStepLayout>
      )}
    </JobPostStep>
  );
}

const styles = StyleSheet.create({ answers: { gap: 10, marginTop: 30 } });
