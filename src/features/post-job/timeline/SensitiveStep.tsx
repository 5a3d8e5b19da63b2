import { StyleSheet, View } from 'react-native';

import { isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { SENSITIVE_CONTENT_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { postJobFormWords } from '../postJobFormWords';
import type { StepPropsWithPost } from '../steps/stepProps';
import { useStepAnswer } from '../steps/useStepAnswer';
import { withJobPost } from '../steps/withJobPost';
import { YesNoAnswers } from '../steps/YesNoAnswers';

/** Asks whether the project shows what not everybody wants to see. */
export const SensitiveStep = withJobPost(SensitiveStepContent);

function SensitiveStepContent({ jobPost, loading, onUpdate }: StepPropsWithPost<'sensitive'>) {
  const { jobType, description, sensitiveContentInvolved } = jobPost;
  const [chosen, setChosen] = useStepAnswer(description ? sensitiveContentInvolved : null);

  const isScouting = isScoutingJobType(jobType);
  return (
    <StartStepLayout>
      <StartStepHeading
        title={isScouting ? postJobFormWords.scoutingSensitiveTitle : postJobFormWords.sensitiveTitle}
      />
      <YesNoAnswers
        disabled={loading}
        onChoose={(answer) => {
          setChosen(answer);
          onUpdate(answer);
        }}
        selected={chosen}
      />
      {isScouting ? null : <ScreeningNote />}
    </StartStepLayout>
  );
}

function ScreeningNote() {
  const { colors } = useTheme();
  return (
    <View style={styles.note}>
      <Text center color={colors.semiMuted} lineHeight={1.4} size={14}>
        {postJobFormWords.sensitiveIsScreened}
      </Text>
      <HelpDocIcon
        articleId={SENSITIVE_CONTENT_ARTICLE_ID}
        color={colors.semiMuted}
        label={postJobFormWords.learnMoreOnSensitive}
        size={16}
      />
    </View>
  );
}

const styles = StyleSheet.create({ note: { alignItems: 'center', gap: 15, marginTop: 30 } });
