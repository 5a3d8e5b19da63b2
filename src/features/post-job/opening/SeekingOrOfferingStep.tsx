import { Pressable, StyleSheet, View } from 'react-native';

import { BasicChoiceButton } from '@/ui/controls/BasicChoiceButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { postJobWords } from '../postJobWords';
import type { PostJobStepViewProps } from '../steps/stepProps';

export function SeekingOrOfferingStep({ onSeeking, onOffering }: PostJobStepViewProps['seekingOrOffering']) {
  const answers = [
    { label: postJobWords.seeking, onPress: onSeeking },
    { label: postJobWords.offering, onPress: onOffering },
  ];
  return (
    <StartStepLayout>
      <StartStepHeading title={postJobWords.seekingOrOffering} />
      <View style={styles.answers}>
        {answers.map(({ label, onPress }) => (
          <Pressable accessibilityRole="button" key={label} onPress={onPress}>
            <BasicChoiceButton label={label} />
          </Pressable>
        ))}
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ answers: { gap: 10, marginTop: 30 } });
