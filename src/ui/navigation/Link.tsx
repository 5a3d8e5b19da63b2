import type { ElementType, ReactNode } from 'react';
import {
  type AccessibilityProps,
  type Insets,
  Pressable,
  type StyleProp,
  Text as InlineText,
  View as Area,
  type ViewStyle,
} from 'react-native';

import type { RouteRecord } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';
import { useMayOpen } from '@/navigation/useMayOpen';
import { linkKeys } from '@/platform/linkKeys';
import { Text, type TextStyleProps } from '@/ui/theme/Text';

import { openOutside } from './openOutside';

interface LinkTarget extends Partial<RouteRecord> {
  /** An address outside the app. Once it is given, even without a value, the route is not used. */
  readonly href?: string | null;
  /** Opens the route in the place of the current screen. */
  readonly replace?: boolean;
  /** Called after the link has done its own part. */
  readonly onPress?: (() => void) | null;
}

export interface LinkProps extends LinkTarget, AccessibilityProps {
  /** What a web anchor would take; the app has none. */
  readonly hrefAttrs?: object;
  readonly as?: ElementType;
  readonly style?: StyleProp<ViewStyle>;
  readonly hitSlop?: number | Insets;
  /** -1 for a second link to the same target. */
  readonly tabIndex?: 0 | -1;
  readonly children?: ReactNode;
}

/** What a link to one kind of target passes on. */
export type LinkViewProps = Omit<LinkProps, 'href' | 'hrefAttrs' | 'routeName' | 'params' | 'options'>;

/** Whether a link with these properties leads somewhere for the viewer. */
export function useMayFollow(link: Pick<LinkProps, 'href' | 'routeName' | 'params'>): boolean {
  const { routeName, params } = link;
  return useMayOpen('href' in link || !routeName ? null : { routeName, params });
}

/**
 * A pressable area that leads to a route of the app, or to an address outside it. Where the viewer may not go, it only
 * shows what is in it.
 */
export function Link(props: LinkProps) {
  const { href, hrefAttrs: _hrefAttrs, routeName, params, options, replace, onPress, ...viewProps } = props;
  const { as: View = Pressable, ...ownProps } = viewProps;
  const isAddress = 'href' in props;
  const router = useRouter();
  const mayFollow = useMayFollow(props);

  function follow() {
    if (isAddress) {
      if (href) openOutside(href);
    } else if (routeName) {
      const isReplacing = replace && routeName !== 'root';
      router[isReplacing ? 'replace' : 'navigate']({ routeName, params, options });
    }
    onPress?.();
  }
  if (!mayFollow) {
    const { style, children } = ownProps;
    const Plain: ElementType = View === InlineText ? InlineText : Area;
    return <Plain {...{ style, children }} />;
  }
  return <View accessibilityRole="link" {...linkKeys} {...ownProps} onPress={follow} />;
}

type TextLinkProps = Omit<LinkProps, 'as' | 'style'> &
  Pick<TextStyleProps, 'size' | 'align' | 'weight' | 'lineHeight' | 'color' | 'textDecoration'>;

/** A link that runs within a text. */
export function TextLink({
  size,
  align,
  weight,
  lineHeight,
  color,
  textDecoration,
  ...linkProps
}: TextLinkProps) {
  const isLink = useMayFollow(linkProps);
  return (
    <Text {...{ size, align, weight, lineHeight, color, ...(isLink && { textDecoration }) }}>
      <Link {...linkProps} as={InlineText} />
    </Text>
  );
}
