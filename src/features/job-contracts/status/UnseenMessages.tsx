import { Pressable, StyleSheet } from 'react-native';

import { timeAgo } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { BlueDot } from '@/ui/controls/BlueDot';
import { InboxIcon } from '@/ui/icons/InboxIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface UnseenMessagesProps {
  /** Of the other side's last message. */
  readonly date: number | null;
  readonly onChat: () => void;
}

/** The other side has written. */
export function UnseenMessages({ date, onChat }: UnseenMessagesProps) {
  const { colors } = useTheme();
  const age = useAsTimePasses(() => (date === null ? '' : timeAgo({ date, suffix: '' })));
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onChat()}
      style={({ pressed }) => [
        styles.row,
        { backgroundColor: colors.unseenContentBg2 },
        pressed && styles.pressed,
      ]}
    >
      <BlueDot />
      <InboxIcon color={colors.fg} size={22} />
      <Text style={styles.label} weight={600}>
        {t('newMessages')}
      </Text>
      <Text color={colors.semiMuted} size={12}>
        {age}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 15,
    borderRadius: 10,
  },
  label: { flex: 1 },
  pressed: { opacity: 0.7 },
});
