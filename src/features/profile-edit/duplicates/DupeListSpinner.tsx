import { StyleSheet, View } from 'react-native';

import { Spinner2 } from '@/ui/controls/Spinner2';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

/** Whoever waits for an answer that does not come can still go back. */
export function DupeListSpinner({ timeout }: { readonly timeout?: number }) {
  return (
    <StartStepLayout>
      <View style={styles.room}>
        <Spinner2 timeout={timeout} />
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ room: { minHeight: 200, justifyContent: 'center' } });
