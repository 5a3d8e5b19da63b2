import { StyleSheet, View } from 'react-native';

import { ApiError } from '@/core/api/ApiError';
import { ChecklistContainer, ChecklistItem } from '@/ui/controls/Checklist';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { NiceError } from '@/ui/loading/NiceError';
import { useTheme } from '@/ui/theme/themes';

import { Example } from './Example';

const NOTHING_YET = { data: null };

export function Loading() {
  const { colors } = useTheme();
  const wait = () => new Promise((done) => setTimeout(done, 1500));
  return (
    <>
      <Example name="spinner, and one that waits">
        <View style={styles.spinners}>
          <Spinner2 />
          <LoadingContent req={NOTHING_YET}>{() => null}</LoadingContent>
        </View>
      </Example>
      <Example name="a failure with a way on">
        <NiceError
          buttonLabel="Retry"
          colors={colors}
          error={new ApiError(undefined, undefined, { url: '' })}
          onButtonPress={wait}
        />
      </Example>
      <Example name="a failure in words">
        <NiceError
          colors={colors}
          message="Maybe it was taken down, or the link is not complete."
          title="We could not find the call that you are looking for"
        />
      </Example>
      <Example name="progress">
        <View style={styles.bars}>
          <ProgressBar fill="gradient" height={8} percent={0} />
          <ProgressBar fill="gradient" height={8} percent={4} />
          <ProgressBar fill="gradient" height={8} percent={60} />
          <ProgressBar height={5} percent={100} />
        </View>
      </Example>
      <ChecklistContainer
        progressPercent={50}
        subtitle="Members with a whole profile are found three times as often."
        title="Complete your profile"
      >
        <ChecklistItem task={{ completed: true }}>Add a portrait</ChecklistItem>
        <ChecklistItem task={{ completed: false, onPress: wait }}>
          Add three photos on which other members are credited
        </ChecklistItem>
      </ChecklistContainer>
    </>
  );
}

const styles = StyleSheet.create({
  spinners: { flexDirection: 'row', justifyContent: 'space-around' },
  bars: { gap: 10 },
});
