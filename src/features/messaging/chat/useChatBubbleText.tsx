import { getTextContentWithEmbeds } from '@/features/rich-text/links/getTextContentWithEmbeds';
import { darkColors, type ThemeColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

const TYPE = { size: 15, lineHeight: 19.5, weight: 400 } as const;

interface ChatBubbleTextOptions {
  readonly isSelf: boolean;
  readonly text: string;
  /** Shows links into the service at the text's ends as cards. */
  readonly allowEmbeds?: boolean;
  readonly colors: ThemeColors;
}

/** A message as it stands in a bubble, and the cards around it. */
export function useChatBubbleText(options: ChatBubbleTextOptions) {
  const { isSelf, text, allowEmbeds = false, colors } = options;
  const textProps = { ...TYPE, color: isSelf ? colors.invertedFg : colors.fg };
  const { textNodes, ...embeds } = getTextContentWithEmbeds({
    body: text,
    textProps,
    allowEmbeds,
    trim: true,
  });
  const color = isSelf ? darkColors.fg : colors.fg;
  return {
    ...embeds,
    textContent:
      textNodes.length > 0 ? (
        <Text {...TYPE} color={color}>
          {textNodes}
        </Text>
      ) : null,
  };
}
