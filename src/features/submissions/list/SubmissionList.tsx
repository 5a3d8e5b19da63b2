import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import type { Profile } from '@/features/profile/profile';
import { PelgraBurst } from '@/ui/icons/PelgraBurst';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface SubmissionListProps {
  readonly viewerSession: LoggedInSession;
  /** Whose submissions they are. */
  readonly profile: Profile;
}

/** Stands where the list of submissions is still to come, and says what it will be. */
export function SubmissionList(_props: SubmissionListProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.content}>
      <PelgraBurst height={40} width={40} />
      <Text center lineHeight={1.4} size={16} weight={500}>
        Everything you submitted, and what became of it.
      </Text>
      <Text center color={colors.muted} size={14}>
        We are still building this.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 12, padding: 40 } });
