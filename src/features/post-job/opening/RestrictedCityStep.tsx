import { StyleSheet, View } from 'react-native';

import { SimpleButton } from '@/ui/controls/SimpleButton';

import { postJobWords } from '../postJobWords';
import { NoticeStep } from '../steps/NoticeStep';

interface RestrictedCityStepProps {
  readonly onBail: () => void;
  readonly onContinue: () => void;
}

/** Tells members elsewhere where jobs can be posted so far. */
export function RestrictedCityStep({ onBail, onContinue }: RestrictedCityStepProps) {
  return (
    <NoticeStep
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
      emoji="🌴"
      emojiSize={50}
      text={postJobWords.moreCitiesSoon}
      title={postJobWords.onlyInLosAngeles}
    />
  );
}

const styles = StyleSheet.create({ buttons: { gap: 10 } });
