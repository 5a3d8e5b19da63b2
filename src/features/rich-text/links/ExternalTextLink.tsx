import { use } from 'react';

import { linkKeys } from '@/platform/linkKeys';
import { Text, type TextStyleProps } from '@/ui/theme/Text';

import { TextContentContext } from './TextContentContext';
import { useOpenAddress } from './useOpenAddress';

interface ExternalTextLinkProps extends TextStyleProps {
  readonly url: string;
  readonly children: string;
}

/** A link within a text. It leaves the app, unless its page is here. */
export function ExternalTextLink({ url, children, ...textProps }: ExternalTextLinkProps) {
  const context = use(TextContentContext);
  const openAddress = useOpenAddress();
  return (
    <Text
      {...textProps}
      accessibilityRole="link"
      {...linkKeys}
      onPress={() => {
        openAddress(url);
        context?.onPressLink();
      }}
    >
      {children}
    </Text>
  );
}
