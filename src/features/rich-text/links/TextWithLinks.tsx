import { Text as NativeText } from 'react-native';

import type { TextStyleProps } from '@/ui/theme/Text';

import { getTextContentWithEmbeds } from './getTextContentWithEmbeds';

interface TextWithLinksProps {
  readonly body: string;
  readonly textProps?: TextStyleProps;
}

/** A text with its addresses as links, in the style of the text around it. */
export function TextWithLinks({ body, textProps }: TextWithLinksProps) {
  return <NativeText>{getTextContentWithEmbeds({ body, textProps }).textNodes}</NativeText>;
}
