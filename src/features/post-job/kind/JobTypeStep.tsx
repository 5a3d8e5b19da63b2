import { StyleSheet, View } from 'react-native';

import { getJobTypeOptions } from '@/domain/jobs/jobOptions';
import { canPostScoutingJobType } from '@/domain/jobs/jobPostRules';
import { PrivateIcon } from '@/ui/icons/PrivateIcon';
import { EmojiChoiceButton } from '@/ui/steps/EmojiChoiceButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { StepAnswerRow } from '@/ui/steps/StepAnswerRow';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { postJobWords } from '../postJobWords';
import type { StepPropsWithPost } from '../steps/stepProps';
import { useStepAnswer } from '../steps/useStepAnswer';
import { withJobPost } from '../steps/withJobPost';

export const JobTypeStep = withJobPost(JobTypeStepContent);

function JobTypeStepContent(props: StepPropsWithPost<'jobType'>) {
  const { account, jobPost, loading, onSelectJobType } = props;
  const { defaultSpecialtyName, organizationAccountType } = account.profile;
  const [chosen, setChosen] = useStepAnswer(jobPost.jobType);
  const mayScout = canPostScoutingJobType({ specialtyName: defaultSpecialtyName ?? '' });
  const options = getJobTypeOptions({
    posterSpecialtyName: defaultSpecialtyName,
    posterAccountType: organizationAccountType ?? null,
  });

  return (
    <StartStepLayout>
      <StartStepHeading title={postJobWords.jobTypeTitle} />
      <View accessibilityRole="radiogroup" style={styles.answers}>
        {options.map((option) => {
          if ('disabled' in option) return <View key={option.value} style={styles.gap} />;
          const { value, label, emoji, bg } = option;
          const isSelected = value === chosen;
          return (
            <View key={value}>
              <StepAnswerRow
                disabled={loading}
                onPress={() => {
                  setChosen(value);
                  onSelectJobType(value);
                }}
                selected={isSelected}
              >
                <EmojiChoiceButton bg={bg} emoji={emoji} label={label} selected={isSelected} />
              </StepAnswerRow>
              {value === 'scouting' && !mayScout ? <AgenciesOnly /> : null}
            </View>
          );
        })}
      </View>
    </StartStepLayout>
  );
}

function AgenciesOnly() {
  const { colors } = useTheme();
  return (
    <View style={styles.note}>
      <PrivateIcon color={colors.semiMuted} size={14} />
      <Text color={colors.semiMuted} size={12}>
        {postJobWords.agenciesOnly}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  answers: { gap: 10, marginTop: 30 },
  gap: { height: 10 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 8, marginLeft: 60 },
});
