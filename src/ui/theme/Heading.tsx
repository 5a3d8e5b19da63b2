import { Text, type TextProps } from './Text';

/** Names a part of a page: a screen reader goes from one to the next. */
export function Heading({ size = 18, ...props }: TextProps) {
  return <Text accessibilityRole="header" size={size} weight={600} {...props} />;
}
