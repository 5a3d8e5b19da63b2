import { Text as NativeText } from 'react-native';

import { TextWithLinks } from '@/features/rich-text/links/TextWithLinks';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { linkKeys } from '@/platform/linkKeys';
import type { TextStyleProps } from '@/ui/theme/Text';

import { type Mention, parseMentions, type TextPart } from './mentionMarkup';
import { type MentionPartType, mentionPartTypes } from './mentionPartTypes';

interface TextWithMentionsProps {
  readonly text: string;
  /** For the links within the text. */
  readonly textProps?: TextStyleProps;
}

/** A comment with its mentions and links, to stand inside a text that gives it its style. */
export function TextWithMentions({ text, textProps }: TextWithMentionsProps) {
  const router = useRouter();
  return parseMentions(text, mentionPartTypes).map((part, index) =>
    part.partType ? (
      <MentionPart
        index={index}
        key={index}
        onSelectMention={({ id }) => router.navigate(getProfileRoute(id))}
        part={part}
      />
    ) : (
      <TextWithLinks body={part.text} key={index} textProps={textProps} />
    ),
  );
}

interface MentionPartProps {
  readonly part: TextPart<Partial<MentionPartType>>;
  /** The part's place in its text. */
  readonly index?: number;
  readonly onSelectMention: (mention: Mention) => void;
}

/** One piece of a comment; a mention leads to its profile. */
export function MentionPart({ part, onSelectMention }: MentionPartProps) {
  const { text, partType, data } = part;
  if (!partType) return text;
  if (!partType.trigger || !data) return <NativeText>{text}</NativeText>;
  return (
    <NativeText
      accessibilityRole="link"
      {...linkKeys}
      onPress={() => onSelectMention(data)}
      style={partType.textStyle}
    >
      {text}
    </NativeText>
  );
}
