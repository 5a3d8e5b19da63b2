import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { EmojiChoiceButton } from '@/ui/steps/EmojiChoiceButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { StepAnswerRow } from '@/ui/steps/StepAnswerRow';

/** One answer to a question. */
export interface Choice<Value> extends Omit<ComponentProps<typeof EmojiChoiceButton>, 'selected'> {
  readonly value: Value;
}

interface ChoiceListProps<Value> {
  readonly title: string;
  readonly choices: readonly Choice<Value>[];
  readonly selected: Value | null;
  readonly onChoose: (value: Value) => void;
}

/** A question whose answer is one press. */
export function ChoiceList<Value extends string | number>(props: ChoiceListProps<Value>) {
  const { title, choices, selected, onChoose } = props;
  return (
    <View>
      <StartStepHeading title={title} />
      <View style={styles.choices}>
        {choices.map(({ value, ...choice }) => (
          <StepAnswerRow key={value} onPress={() => onChoose(value)} selected={value === selected}>
            <EmojiChoiceButton {...choice} selected={value === selected} />
          </StepAnswerRow>
        ))}
      </View>
    </View>
  );
}

/** The frame that all questions about hiring share. */
export function HiringStepFrame({
  buttons,
  children,
}: {
  readonly buttons?: ReactNode;
  readonly children: ReactNode;
}) {
  return (
    <StartStepLayout buttons={buttons} canGoBack contentAlign="top" paddingTop={100}>
      {children}
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({
  choices: { gap: 10, marginTop: 30, marginBottom: 10 },
});
