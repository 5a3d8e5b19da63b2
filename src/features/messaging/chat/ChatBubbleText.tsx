import { StyleSheet, View } from 'react-native';

import type { ThemeColors } from '@/ui/theme/palette';

import { type ChatAlign, chatAlignItems } from './chatAlign';
import { ChatBubble } from './ChatBubble';
import { FoldedChatText } from './FoldedChatText';
import { useChatBubbleText } from './useChatBubbleText';

interface ChatBubbleTextProps {
  readonly isSelf: boolean;
  readonly align: ChatAlign;
  readonly message: string;
  readonly allowEmbeds?: boolean;
  readonly bg?: string;
  readonly maxWidth?: number;
  readonly initialShowAll?: boolean;
  /** Longer texts are folded. */
  readonly maxTextLength?: number;
  readonly colors: ThemeColors;
  readonly onSelect?: () => void;
}

/** A text message, between the cards of the links that it begins or ends with. */
export function ChatBubbleText(props: ChatBubbleTextProps) {
  const { isSelf, align, message, allowEmbeds, bg, maxWidth, initialShowAll = false } = props;
  const { maxTextLength = Infinity, colors, onSelect } = props;
  const { textContent, beforeEmbed, afterEmbed } = useChatBubbleText({
    isSelf,
    text: message,
    allowEmbeds,
    colors,
  });
  const side = { alignItems: chatAlignItems[align] };

  return (
    <>
      {beforeEmbed ? <View style={[styles.before, side]}>{beforeEmbed}</View> : null}
      {textContent ? (
        <ChatBubble
          align={align}
          bg={bg}
          colors={colors}
          isSelf={isSelf}
          maxWidth={maxWidth}
          onSelect={onSelect}
        >
          <FoldedChatText
            colors={colors}
            initialShowAll={initialShowAll}
            isLong={message.length > maxTextLength}
            isSelf={isSelf}
          >
            {textContent}
          </FoldedChatText>
        </ChatBubble>
      ) : null}
      {afterEmbed ? <View style={[styles.after, side]}>{afterEmbed}</View> : null}
    </>
  );
}

const styles = StyleSheet.create({ before: { paddingBottom: 2 }, after: { paddingTop: 2 } });
