import { StyleSheet } from 'react-native';

import { formatLocaleDate, timeAgo } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const DAY = 86_400_000;
const SOON = 2 * DAY;

interface DeadlineProps {
  readonly closeDate: number | null;
  readonly isClosed: boolean;
}

/** Until when a call takes works; the last two days count in hours. */
export function Deadline(props: DeadlineProps) {
  const { colors } = useTheme();
  const text = useAsTimePasses(() => describeDeadline(props).text);
  const isSoon = useAsTimePasses(() => describeDeadline(props).isSoon === true);
  return (
    <Text
      color={isSoon ? colors.destructiveFg : colors.muted}
      numberOfLines={1}
      size={11}
      style={styles.deadline}
    >
      {text}
    </Text>
  );
}

function describeDeadline({ closeDate, isClosed }: DeadlineProps): {
  readonly text: string;
  readonly isSoon?: boolean;
} {
  if (isClosed) return { text: t('closed') };
  if (closeDate === null) return { text: t('noDeadline') };

  const timeLeft = closeDate - Date.now();
  if (timeLeft < SOON) {
    return { text: t('closesDate', { date: timeAgo({ date: closeDate, suffix: '' }) }), isSoon: true };
  }
  const year = timeLeft > 180 * DAY ? 'numeric' : undefined;
  return {
    text: t('closesDate', { date: formatLocaleDate(closeDate, { year, month: 'short', day: 'numeric' }) }),
  };
}

// The genre beside it makes room.
const styles = StyleSheet.create({ deadline: { flexShrink: 0 } });
