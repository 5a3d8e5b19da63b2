/*
 * Splits a message into a bubble of text and the cards before and after it, and stacks the three.
 * Each part is left out when it is empty, so a message that consists only of a link shown as a
 * card has no bubble.
 */
import { StyleSheet, View } from 'react-native';

import { chatAlignItems } from './chatAlign';
import { ChatBubble, type ChatBubbleProps } from './ChatBubble';
import { FoldedChatText } from './FoldedChatText';
import { useChatBubbleText } from './useChatBubbleText';

interface ChatBubbleTextProps extends Omit<ChatBubbleProps, 'valign' | 'borderColor' | 'children'> {
  readonly message: string;
  readonly allowEmbeds?: boolean;
  readonly initialShowAll?: boolean;
  /** Longer texts are folded. */
  readonly maxTextLength?: number;
}

/** A text message, between the cards of the links that it begins or ends with. */
export function ChatBubbleText(props: ChatBubbleTextProps) {
  const { message, allowEmbeds, initialShowAll = false, maxTextLength = Infinity, ...bubble } = props;
  // Read from `bubble` and not taken out of it, so that they still reach ChatBubble with the
  // spread.
  const { isSelf, align, colors } = bubble;
  const { textContent, beforeEmbed, afterEmbed } = useChatBubbleText({
    isSelf,
    text: message,
    allowEmbeds,
    colors,
  });
  const side = { alignItems: chatAlignItems[align] };

  // Length is that of the whole message, links shown as cards included. With a `maxTextLength` of
  // 500, 500 characters stay open and 501 are folded; the default of Infinity folds nothing.
  return (
    <>
      {beforeEmbed ? <View style={[styles.before, side]}>{beforeEmbed}</View> : null}
      {textContent ? (
        <ChatBubble {...bubble}>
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
