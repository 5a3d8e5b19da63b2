import { StyleSheet, View } from 'react-native';

import { getSpecialtyPlural, isApprovedSpecialty } from '@/domain/specialties/specialties';
import { EmojiChoiceButton } from '@/ui/steps/EmojiChoiceButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { StepAnswerRow } from '@/ui/steps/StepAnswerRow';

import { postJobWords } from '../postJobWords';
import { JobPostStep } from '../steps/JobPostStep';
import type { PostJobStepViewProps } from '../steps/stepProps';
import { useStepAnswer } from '../steps/useStepAnswer';

const ANSWERS = [
  { value: 'one', label: postJobWords.justOne, emoji: '👤', bg: '#404657' },
  { value: 'many', label: postJobWords.moreThanOne, emoji: '👥', bg: '#454057' },
] as const;

export function HowManyStep(props: PostJobStepViewProps['howMany']) {
  const { jobPostFetcher, loading, onSelectHowMany } = props;
  const [chosen, setChosen] = useStepAnswer<'one' | 'many' | null>(() => null);

  return (
    <JobPostStep jobPostFetcher={jobPostFetcher}>
      {({ specialtyName, maxAcceptedContracts }) => {
        const selected = chosen ?? (maxAcceptedContracts === 1 ? 'one' : null);
        const people = isApprovedSpecialty(specialtyName)
          ? getSpecialtyPlural(specialtyName).toLowerCase()
          : postJobWords.people;
        return (
          <StartStepLayout>
            <StartStepHeading title={`How many ${people} do you need?`} />
            <View accessibilityRole="radiogroup" style={styles.answers}>
              {ANSWERS.map(({ value, ...look }) => (
                <StepAnswerRow
                  disabled={loading}
                  key={value}
                  onPress={() => {
                    setChosen(value);
                    onSelectHowMany(value);
                  }}
                  selected={value === selected}
                >
                  <EmojiChoiceButton {...look} selected={value === selected} />
                </StepAnswerRow>
              ))}
            </View>
          </StartStepLayout>
        );
      }}
    </JobPostStep>
  );
}

const styles = StyleSheet.create({ answers: { gap: 10, marginTop: 30 } });
