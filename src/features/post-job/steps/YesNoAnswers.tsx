import { StyleSheet, View } from 'react-native';

import { BasicChoiceButton } from '@/ui/controls/BasicChoiceButton';
import { StepAnswerRow } from '@/ui/steps/StepAnswerRow';

import { postJobFormWords } from '../postJobFormWords';

interface YesNoAnswersProps {
  readonly selected: boolean | null;
  readonly disabled: boolean;
  readonly onChoose: (answer: boolean) => void;
}

export function YesNoAnswers({ selected, disabled, onChoose }: YesNoAnswersProps) {
  return (
    <View accessibilityRole="radiogroup" style={styles.answers}>
      {[false, true].map((answer) => (
        <StepAnswerRow
          disabled={disabled}
          key={String(answer)}
          onPress={() => onChoose(answer)}
          selected={selected === answer}
        >
          <BasicChoiceButton
            label={answer ? postJobFormWords.yes : postJobFormWords.no}
            selected={selected === answer}
          />
        </StepAnswerRow>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ answers: { gap: 10, marginTop: 30 } });
