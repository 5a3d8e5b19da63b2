import { Text as NativeText } from 'react-native';

import { linkKeys } from '@/platform/linkKeys';

import type { Mention, TextPart } from './mentionMarkup';
import type { MentionPartType } from './mentionPartTypes';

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
