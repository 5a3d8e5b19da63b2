import { StyleSheet, View } from 'react-native';

import type { SubmissionStatus } from '@/domain/submissions/submission';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getSubmissionStatusLabel } from '../getSubmissionStatusOptions';
import { SubmissionStatusIcon } from '../SubmissionStatusIcon';

/** How a submission stands, in a word. */
export function SubmissionStatusRow({ status }: { readonly status: SubmissionStatus }) {
  const { colors } = useTheme();
  const isWaiting = status === 'submitted';
  return (
    <View style={styles.row}>
      {isWaiting ? (
        <ClockIcon color={colors.muted} size={18} />
      ) : (
        <SubmissionStatusIcon isExplained status={status} />
      )}
      <Text color={isWaiting ? colors.muted : colors.fg} size={12} weight={600}>
        {getSubmissionStatusLabel(status)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
