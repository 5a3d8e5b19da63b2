import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { EmojiChoiceButton } from '@/ui/steps/EmojiChoiceButton';
import { StepAnswerRow } from '@/ui/steps/StepAnswerRow';

import { useStepAnswer } from './useStepAnswer';

type Look = Pick<ComponentProps<typeof EmojiChoiceButton>, 'label' | 'emoji' | 'bg'>;

interface StepAnswersProps<TValue extends string> {
  readonly answers: readonly (Look & { readonly value: TValue })[];
  /** What the post says. */
  readonly stored: TValue | null;
  readonly disabled: boolean;
  readonly onAnswer: (value: TValue) => void;
}

/** Answers of which one leads on at once. */
export function StepAnswers<TValue extends string>(props: StepAnswersProps<TValue>) {
  const { answers, stored, disabled, onAnswer } = props;
  const [chosen, setChosen] = useStepAnswer(stored);
  return (
    <View accessibilityRole="radiogroup" style={styles.answers}>
      {answers.map(({ value, ...look }) => {
        const isSelected = value === chosen;
        return (
          <StepAnswerRow
            disabled={disabled}
            key={value}
            onPress={() => {
              setChosen(value);
              onAnswer(value);
            }}
            selected={isSelected}
          >
            <EmojiChoiceButton {...look} selected={isSelected} />
          </StepAnswerRow>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ answers: { gap: 10, marginTop: 30 } });
