import { use } from 'react';

import { linkKeys } from '@/platform/linkKeys';
import { openOutside } from '@/ui/navigation/openOutside';
import { Text, type TextStyleProps } from '@/ui/theme/Text';

import { TextContentContext } from './TextContentContext';

interface ExternalTextLinkProps extends TextStyleProps {
  readonly url: string;
  readonly children: string;
}

/** A link within a text that leaves the app. */
export function ExternalTextLink({ url, children, ...textProps }: ExternalTextLinkProps) {
  const context = use(TextContentContext);
  return (
    <Text
      {...textProps}
      accessibilityRole="link"
      {...linkKeys}
      onPress={() => {
        openOutside(url);
        context?.onPressLink();
      }}
    >
      {children}
    </Text>
  );
}
