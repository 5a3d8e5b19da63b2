import { StyleSheet, View } from 'react-native';

import { SimpleButton } from '@/ui/controls/SimpleButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';

import { postJobWords } from '../postJobWords';

interface RestrictedCityStepProps {
  readonly onBail: () => void;
  readonly onContinue: () => void;
}

/** Tells members elsewhere where jobs can be posted so far. */
export function RestrictedCityStep({ onBail, onContinue }: RestrictedCityStepProps) {
  return (
    <StartStepLayout
      buttons={
        <View style={styles.buttons}>
          <SimpleButton onPress={onBail} style="primary">
            {postJobWords.goBack}
          </SimpleButton>
          <SimpleButton onPress={onContinue} style="outline">
            {postJobWords.postInLosAngeles}
          </SimpleButton>
        </View>
      }
    >
      <View style={styles.content}>
        <Text aria-hidden center size={50}>
          🌴
        </Text>
        <StartStepHeading title={postJobWords.onlyInLosAngeles} />
        <Text center lineHeight={1.4} size={16}>
          {postJobWords.moreCitiesSoon}
        </Text>
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 10 }, content: { gap: 20 } });
