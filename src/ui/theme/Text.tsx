import { createContext, type ReactNode, use } from 'react';
import {
  PixelRatio,
  type StyleProp,
  StyleSheet,
  Text as NativeText,
  type TextProps as NativeTextProps,
  type TextStyle,
} from 'react-native';

import { t } from '@/core/texts/translations';
import { evenLines } from '@/platform/evenLines';

import { darkColors } from './palette';
import { ThemeContext } from './themes';

/** The font keys of each weight. Every weight is a family of its own. */
export const fontWeightStyleObjects = {
  300: { fontFamily: 'Montserrat-Light' },
  400: { fontFamily: 'Montserrat-Regular' },
  500: { fontFamily: 'Montserrat-Medium' },
  600: { fontFamily: 'Montserrat-SemiBold' },
  700: { fontFamily: 'Montserrat-Bold' },
} as const;

export type FontWeight = keyof typeof fontWeightStyleObjects;

/** True from the moment all five families are loaded. */
export const fontsLoadedRef = { current: false };

export interface TextStyleProps {
  readonly size?: number;
  readonly weight?: FontWeight;
  readonly color?: string;
  /** A factor of the size (1.3) or a height in pixels (18). */
  readonly lineHeight?: number;
  readonly center?: boolean;
  readonly align?: TextStyle['textAlign'];
  readonly textAlign?: TextStyle['textAlign'];
  readonly textDecoration?: TextStyle['textDecorationLine'];
  readonly caps?: boolean;
  readonly positionStatic?: boolean;
}

export interface TextProps extends TextStyleProps, Omit<NativeTextProps, 'children' | 'style'> {
  /** Marks a text that runs inside another one. */
  readonly inline?: boolean;
  readonly style?: StyleProp<TextStyle>;
  /** For pointers that hover over the enclosing button; a phone has none. */
  readonly _buttonHover?: TextStyleProps;
  readonly children?: ReactNode;
}

const DEFAULT_SIZE = 14;
const DEFAULT_WEIGHT = 400;
const SMALLEST_PIXEL_LINE_HEIGHT = 5;
/** How far the device's setting may grow a text; beyond it, rows and buttons would break. */
export const MAX_FONT_SIZE_MULTIPLIER = 1.6;
/** Headings are legible already; grown as much as the rest, they would leave it no room. */
const HEADING_MAX_FONT_SIZE_MULTIPLIER = 1.3;
const SMALLEST_HEADING = 20;
const LARGE_TEXT = 1.1;

/** True inside a text, where whatever a text does not give comes from the outer one. */
export const InsideTextContext = createContext(false);

/** The element that draws the app's text. */
export function Text({
  size,
  weight,
  color,
  lineHeight,
  center,
  align,
  textAlign,
  textDecoration,
  caps,
  positionStatic,
  inline: _inline,
  _buttonHover,
  style,
  children,
  ...nativeProps
}: TextProps) {
  const isInner = use(InsideTextContext);
  const theme = use(ThemeContext);
  const mayHoldTexts = typeof children === 'object';
  const lines = align ?? textAlign ?? (center ? 'center' : undefined);
  const isEven = lines === 'center' && !isInner && !nativeProps.numberOfLines;

  const textStyle = getSharedStyle(
    // A line height given as a factor has no size to go by when the texts inside bring their own.
    size ?? (isInner || mayHoldTexts ? undefined : DEFAULT_SIZE),
    weight ?? (isInner ? undefined : DEFAULT_WEIGHT),
    color ?? (isInner ? undefined : (theme?.colors ?? darkColors).fg),
    lineHeight,
    lines,
    textDecoration,
    caps,
    positionStatic,
  );

  return (
    <NativeText
      maxFontSizeMultiplier={isInner ? undefined : getMaxFontSizeMultiplier(size)}
      {...(isEven && evenLines.props)}
      accessibilityLabel={
        textDecoration === 'line-through' && typeof children === 'string'
          ? t('before', { text: children })
          : undefined
      }
      {...nativeProps}
      style={style ? [textStyle, style] : textStyle}
    >
      {mayHoldTexts && !isInner ? (
        <InsideTextContext value>{children}</InsideTextContext>
      ) : isEven && typeof children === 'string' ? (
        breakAgain(children)
      ) : (
        children
      )}
    </NativeText>
  );
}

const getMaxFontSizeMultiplier = (size = DEFAULT_SIZE) =>
  size < SMALLEST_HEADING ? MAX_FONT_SIZE_MULTIPLIER : HEADING_MAX_FONT_SIZE_MULTIPLIER;

/** Lines that were broken by hand suit letters of the usual size; large ones are broken anew. */
function breakAgain(text: string): string {
  return PixelRatio.getFontScale() > LARGE_TEXT ? text.replaceAll(/(?<!\n)\n(?!\n)/g, ' ') : text;
}

const sharedStyles = new Map<string, TextStyle>();

/** Texts stand in every row of every list, and the app uses a few hundred styles: each is built once. */
function getSharedStyle(
  size: number | undefined,
  weight: FontWeight | undefined,
  color: string | undefined,
  lineHeight: number | undefined,
  align: TextStyle['textAlign'],
  textDecoration: TextStyle['textDecorationLine'],
  caps: boolean | undefined,
  positionStatic: boolean | undefined,
): TextStyle {
  const key = `${size} ${weight} ${lineHeight} ${align} ${textDecoration} ${caps} ${positionStatic} ${color}`;
  let style = sharedStyles.get(key);
  if (!style) {
    const props = { size, weight, color, lineHeight, align, textDecoration, caps, positionStatic };
    // Without the font's own padding, text stands in the middle of its line as it does in a browser.
    style = StyleSheet.create({
      text: {
        includeFontPadding: false,
        ...(align === 'center' && evenLines.style),
        ...getStyleObjectFromTextProps(props),
      },
    }).text;
    sharedStyles.set(key, style);
  }
  return style;
}

type StyledTextProps = TextStyleProps & Omit<TextStyle, keyof TextStyleProps>;

/** The style of the given text props, with no keys beyond them. Plain style keys pass unchanged. */
export function getStyleObjectFromTextProps({
  size,
  weight,
  color,
  lineHeight,
  center,
  align,
  textAlign,
  textDecoration,
  caps,
  positionStatic,
  ...plainStyle
}: StyledTextProps): TextStyle {
  const lines = align ?? textAlign ?? (center ? 'center' : undefined);
  const height = getLineHeight(lineHeight, size);
  return {
    ...plainStyle,
    ...(size !== undefined && { fontSize: size }),
    ...(weight !== undefined && fontWeightStyleObjects[weight]),
    ...(color !== undefined && { color }),
    ...(height !== undefined && { lineHeight: height }),
    ...(lines !== undefined && { textAlign: lines }),
    ...(textDecoration !== undefined && { textDecorationLine: textDecoration }),
    ...(caps && { textTransform: 'uppercase' }),
    ...(positionStatic && { position: 'static' }),
  };
}

/** A factor says nothing without a size: the line then keeps the font's own height. */
function getLineHeight(lineHeight: number | undefined, size: number | undefined): number | undefined {
  if (lineHeight === undefined || lineHeight >= SMALLEST_PIXEL_LINE_HEIGHT) return lineHeight;
  return size === undefined ? undefined : lineHeight * size;
}

/** Named text styles, for a module to build once while it loads. */
export function createTextStyles<Name extends string>(
  map: Readonly<Record<Name, StyledTextProps>>,
): Readonly<Record<Name, TextStyle>> {
  const styles = {} as Record<Name, TextStyle>;
  for (const name in map) styles[name] = getStyleObjectFromTextProps(map[name]);
  return StyleSheet.create(styles);
}
