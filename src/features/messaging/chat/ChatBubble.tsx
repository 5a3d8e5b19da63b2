/*
 * Draws the box around a chat message and places it left, right or centred in its row. The
 * caller's children go into one `content`, which is wrapped in a Pressable when `onSelect` is
 * given and in a plain View otherwise, with the same style for both.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { AccentGradient } from '@/ui/theme/gradients';
import type { ThemeColors } from '@/ui/theme/palette';
import { UnseenText } from '@/ui/theme/UnseenText';

import { type ChatAlign, chatAlignItems } from './chatAlign';

/** For one line of text. */
const BUBBLE_SLOP = { top: 2, bottom: 2 };

export interface ChatBubbleProps {
  /** The viewer's own message. */
  readonly isSelf: boolean;
  readonly align: ChatAlign;
  /** Where the corner that points to the sender is. */
  readonly valign?: 'top' | 'bottom';
  readonly bg?: string;
  readonly borderColor?: string;
  readonly maxWidth?: number;
  readonly colors: ThemeColors;
  readonly onSelect?: () => void;
  readonly children: ReactNode;
}

/** What somebody says in a chat. */
export function ChatBubble(props: ChatBubbleProps) {
  const { isSelf, align, valign = 'bottom', bg, borderColor = 'transparent', maxWidth = 300 } = props;
  const { colors, onSelect, children } = props;
  // Later entries win: `valign` 'bottom' with `align` 'left' picks 'bottom-left', whose radius of
  // 2 replaces the 10 of `bubble` at that corner alone.
  const style = [
    styles.bubble,
    corners[`${valign}-${align}`],
    { maxWidth, borderColor, backgroundColor: bg ?? colors.panel1 },
  ];
  // The gradient comes first so that the text is drawn over it; it covers the background colour,
  // so `bg` doesn't show on the viewer's own messages.
  const content = (
    <>
      {isSelf ? <AccentGradient style={styles.gradient} type="muted" /> : null}
      {isSelf ? <UnseenText>{`${t('you')}: `}</UnseenText> : null}
      {children}
    </>
  );

  return (
    <View style={{ alignItems: chatAlignItems[align] }}>
      {onSelect ? (
        <Pressable accessibilityRole="button" hitSlop={BUBBLE_SLOP} onPress={onSelect} style={style}>
          {content}
        </Pressable>
      ) : (
        <View style={style}>{content}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    overflow: 'hidden',
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 10,
  },
  gradient: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});

/**
 * Needs a key for each pair of `valign` and `align`; the centred ones are empty because no corner
 * points to a sender.
 */
const corners = StyleSheet.create({
  'top-left': { borderTopLeftRadius: 2 },
  'top-right': { borderTopRightRadius: 2 },
  'top-center': {},
  'bottom-left': { borderBottomLeftRadius: 2 },
  'bottom-right': { borderBottomRightRadius: 2 },
  'bottom-center': {},
});
