import { StyleSheet, View } from 'react-native';

import { isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { EmojiChoiceButton } from '@/ui/steps/EmojiChoiceButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { StepAnswerRow } from '@/ui/steps/StepAnswerRow';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { postJobFormWords } from '../postJobFormWords';
import type { StepPropsWithPost } from '../steps/stepProps';
import { useStepAnswer } from '../steps/useStepAnswer';
import { withJobPost } from '../steps/withJobPost';
import { getPaymentAnswer } from './paymentAnswers';

/** Asks whether the job is paid. */
export const PaymentStep = withJobPost(PaymentStepContent);

function PaymentStepContent({ jobPost, loading, onSelectPayment }: StepPropsWithPost<'payment'>) {
  const { colors } = useTheme();
  const [isPaid, setIsPaid] = useStepAnswer(getPaymentAnswer(jobPost));
  const choose = (answer: boolean) => {
    setIsPaid(answer);
    onSelectPayment(answer);
  };

  const isScouting = isScoutingJobType(jobPost.jobType);
  return (
    <StartStepLayout>
      <StartStepHeading
        title={isScouting ? postJobFormWords.scoutingPaymentTitle : postJobFormWords.paymentTitle}
      />
      <View accessibilityRole="radiogroup" style={styles.answers}>
        <StepAnswerRow disabled={loading} onPress={() => choose(true)} selected={isPaid === true}>
          <EmojiChoiceButton
            bg="#575040"
            emoji="💰"
            label={isScouting ? postJobFormWords.yes : postJobFormWords.paid}
            selected={isPaid === true}
          />
        </StepAnswerRow>
        {isScouting ? null : (
          <Text center color={colors.semiMuted} size={12} style={styles.note}>
            {postJobFormWords.paidIsBoosted}
          </Text>
        )}
        <StepAnswerRow disabled={loading} onPress={() => choose(false)} selected={isPaid === false}>
          <EmojiChoiceButton
            bg="#404657"
            emoji="🤝"
            label={isScouting ? postJobFormWords.no : postJobFormWords.unpaid}
            selected={isPaid === false}
          />
        </StepAnswerRow>
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ answers: { gap: 10, marginTop: 30 }, note: { marginBottom: 10 } });
