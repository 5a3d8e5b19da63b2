import { isShortEmojiReaction } from '@/features/rich-text/emoji/isShortEmojiReaction';
import { TextWithMentions } from '@/features/rich-text/mentions/TextWithMentions';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** What a comment says. */
export function CommentText({ text }: { readonly text: string }) {
  const { colors } = useTheme();
  const size = isShortEmojiReaction(text) ? 20 : 14;
  const textProps = { size, lineHeight: 1.4 * size, weight: 400, color: colors.fg } as const;
  return (
    <Text {...textProps}>
      <TextWithMentions text={text} textProps={textProps} />
    </Text>
  );
}
