import { TextWithLinks } from '@/features/rich-text/links/TextWithLinks';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import type { TextStyleProps } from '@/ui/theme/Text';

import { parseMentions } from './mentionMarkup';
import { MentionPart } from './MentionPart';
import { mentionPartTypes } from './mentionPartTypes';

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
