import type { ViewStyle } from 'react-native';

type Length = ViewStyle['width'];

interface ShortNames {
  readonly t?: Length;
  readonly r?: Length;
  readonly b?: Length;
  readonly l?: Length;
  readonly p?: Length;
  readonly pt?: Length;
  readonly pr?: Length;
  readonly pb?: Length;
  readonly pl?: Length;
  readonly px?: Length;
  readonly py?: Length;
  readonly m?: Length;
  readonly mt?: Length;
  readonly mr?: Length;
  readonly mb?: Length;
  readonly ml?: Length;
  readonly mx?: Length;
  readonly my?: Length;
  readonly bg?: ViewStyle['backgroundColor'];
}

/** Keys of web style sheets. The borders become long-hand ones; the rest has no effect. */
interface WebStyle {
  readonly borderTop?: string;
  readonly borderRight?: string;
  readonly borderBottom?: string;
  readonly borderLeft?: string;
  readonly background?: string;
  readonly cursor?: string;
  readonly contain?: string;
  readonly transform?: unknown;
  readonly transition?: string;
  readonly transitionDelay?: string;
  readonly position?: ViewStyle['position'] | 'fixed';
}

/** States that only a web page's style sheet can tell. */
type StateName =
  | '_hover'
  | '_active'
  | '_focus'
  | '_disabled'
  | '_groupHover'
  | '_groupFocus'
  | '_groupActive'
  | '_groupDisabled'
  | '_buttonHover'
  | '_buttonFocus'
  | '_buttonActive'
  | '_buttonDisabled'
  | '_readonly'
  | '_checked'
  | '_selected'
  | '_expanded'
  | '_invalid'
  | '_grabbed'
  | '_visited'
  | '_first'
  | '_last'
  | '_odd'
  | '_even'
  | '_placeholder'
  | '_before'
  | '_after'
  | '_nontouch';

export type BoxStyleProps = ShortNames &
  WebStyle &
  Omit<ViewStyle, keyof WebStyle> & { readonly [Name in StateName]?: BoxStyleProps };

const styleKeysByShortName: Readonly<Record<string, readonly string[]>> = {
  t: ['top'],
  r: ['right'],
  b: ['bottom'],
  l: ['left'],
  p: ['padding'],
  pt: ['paddingTop'],
  pr: ['paddingRight'],
  pb: ['paddingBottom'],
  pl: ['paddingLeft'],
  px: ['paddingLeft', 'paddingRight'],
  py: ['paddingTop', 'paddingBottom'],
  m: ['margin'],
  mt: ['marginTop'],
  mr: ['marginRight'],
  mb: ['marginBottom'],
  ml: ['marginLeft'],
  mx: ['marginLeft', 'marginRight'],
  my: ['marginTop', 'marginBottom'],
  bg: ['backgroundColor'],
  background: ['backgroundColor'],
} satisfies Record<keyof ShortNames | 'background', readonly string[]>;

const webBorders = new Set(['borderTop', 'borderRight', 'borderBottom', 'borderLeft']);

const keysWithoutEffect = new Set(['cursor', 'contain', 'transform', 'transition', 'transitionDelay']);

/** The view style of a set of box props. Of two props for one style key, the later one wins. */
export function compileBoxStyle(props: BoxStyleProps): ViewStyle {
  const style: Record<string, unknown> = { flexDirection: props.display === undefined ? 'column' : 'row' };
  if (props.flex === undefined) Object.assign(style, { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' });

  for (const [name, value] of Object.entries(props)) {
    if (value === undefined || name.startsWith('_') || keysWithoutEffect.has(name)) continue;
    const styleKeys = styleKeysByShortName[name];
    if (styleKeys) {
      for (const key of styleKeys) style[key] = value;
    } else if (webBorders.has(name)) {
      Object.assign(style, getBorderStyle(name, String(value)));
    } else {
      // Screens fill the window, so a box fixed to the window is one fixed to its screen.
      style[name] = name === 'position' && value === 'fixed' ? 'absolute' : value;
    }
  }
  return style;
}

/** `borderTop="1px solid #fff"` as the keys that a view knows. */
function getBorderStyle(name: string, value: string) {
  const [width = '', line, ...color] = value.split(' ');
  const pixels = Number.parseFloat(width) || 0;
  return { [`${name}Width`]: pixels, [`${name}Color`]: color.join(' ') || undefined, borderStyle: line };
}

/** Named box styles, for a module to build once while it loads. */
export function createBoxStyles<Name extends string>(
  map: Readonly<Record<Name, BoxStyleProps>>,
): Readonly<Record<Name, ViewStyle>> {
  const styles = {} as Record<Name, ViewStyle>;
  for (const name in map) styles[name] = compileBoxStyle(map[name]);
  return styles;
}
