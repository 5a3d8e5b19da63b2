import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { ContinueButton } from '@/ui/steps/ContinueButton';

interface GoalButtonProps {
  readonly count: number;
  readonly goal: number;
  readonly navigating: boolean;
  /** Also for who skips the step. */
  readonly onPress: () => void;
}

/** Leads on once enough is chosen, and shows how far that is. */
export function GoalButton({ count, goal, navigating, onPress }: GoalButtonProps) {
  const shownCount = Math.min(Math.max(count, 0), goal);
  return (
    <View style={styles.padded}>
      <ContinueButton
        disabled={count < goal || navigating}
        label={`${t('continue')}  ${shownCount}/${goal}`}
        loading={navigating}
        onPress={onPress}
        onSkip={onPress}
        skipDisabled={navigating}
      />
    </View>
  );
}

const styles = StyleSheet.create({ padded: { paddingHorizontal: 15 } });
