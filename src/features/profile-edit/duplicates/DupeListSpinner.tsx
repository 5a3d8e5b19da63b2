import { StyleSheet, View } from 'react-native';

import { StartStepLayout } from '@/features/onboarding/steps/StartStepLayout';
import { Spinner2 } from '@/ui/controls/Spinner2';

export function DupeListSpinner({ timeout }: { readonly timeout?: number }) {
  return (
    <StartStepLayout canGoBack={false}>
      <View style={styles.room}>
        <Spinner2 timeout={timeout} />
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ room: { minHeight: 200, justifyContent: 'center' } });
