import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { timeAgo } from '@/core/texts/dates';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { ThemeColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import { type ChatAlign, chatAlignItems } from './chatAlign';

/** What a row keeps free on the side away from its sender. */
const FREE = 40;

interface ChatListItemProps {
  readonly align: ChatAlign;
  readonly timestamp: number;
  readonly showTimestamp: boolean;
  /** Who wrote it in the name of an organisation; stands before the time. */
  readonly repName?: string | null;
  readonly colors: ThemeColors;
  /** A tap and a long press. */
  readonly onSelect?: () => void;
  readonly children: ReactNode;
}

/** One row of a chat, with the time below it. */
export function ChatListItem(props: ChatListItemProps) {
  const { align, timestamp, showTimestamp, repName, colors, onSelect, children } = props;
  const time = useAsTimePasses(() => (showTimestamp ? timeAgo({ date: timestamp, suffix: '' }) : ''));

  return (
    <View style={[styles.row, styles[align], { alignItems: chatAlignItems[align] }]}>
      {onSelect ? (
        <Pressable
          accessibilityRole="button"
          onLongPress={onSelect}
          onPress={onSelect}
          style={({ pressed }) => [styles.content, pressed && styles.pressed]}
        >
          {children}
        </Pressable>
      ) : (
        <View style={styles.content}>{children}</View>
      )}
      {showTimestamp ? (
        <Text align={align} color={colors.mutedText} size={11} style={styles.time} weight={500}>
          {repName ? `${repName} · ${time}` : time}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingBottom: 6 },
  left: { paddingRight: FREE },
  right: { paddingLeft: FREE },
  center: { paddingHorizontal: FREE },
  content: { maxWidth: '100%' },
  pressed: { opacity: 0.8 },
  time: { paddingTop: 4, paddingBottom: 4 },
});
