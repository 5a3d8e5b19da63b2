import { Text } from '@/ui/theme/Text';

import { TextWithLinks } from './TextWithLinks';

interface RichContentProps {
  readonly text?: string | null;
  readonly color?: string;
  readonly size?: number;
  readonly lineHeight?: number;
}

/** What a member wrote for others to read, with its addresses as links. */
export function RichContent({ text, color, size = 14, lineHeight = 1.3 }: RichContentProps) {
  if (!text?.trim()) return null;
  const textProps = { color, size, lineHeight };
  return (
    <Text {...textProps}>
      <TextWithLinks body={text} textProps={textProps} />
    </Text>
  );
}
