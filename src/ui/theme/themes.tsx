import { createContext, type ReactNode, use } from 'react';
import { useWindowDimensions } from 'react-native';

import { InvariantError } from '@/core/errors';
import { isDesktopWidth, isMobileWidth } from '@/core/settings/thisPlatform';
import { useFocusEffect } from '@/navigation/focus';
import { setStatusBarStyle } from '@/platform/statusBar';

import { darkColors, lightColors, type ThemeColors } from './palette';

export type ThemeType = 'dark' | 'light';

interface ThemeContextValue {
  readonly theme: ThemeType;
  readonly colors: ThemeColors;
  /** The other theme's colours. */
  readonly invertedColors: ThemeColors;
}

interface ScreenThemeContextValue {
  readonly navHidden: boolean;
  readonly navTransparent: boolean;
  readonly navType: string;
  /** `null` until the window is measured. */
  readonly isMobile: boolean | null;
  readonly isDesktop: boolean | null;
}

export interface Theme extends ThemeContextValue, ScreenThemeContextValue {}

const darkTheme: ThemeContextValue = { theme: 'dark', colors: darkColors, invertedColors: lightColors };
const lightTheme: ThemeContextValue = { theme: 'light', colors: lightColors, invertedColors: darkColors };

const defaultScreenTheme: ScreenThemeContextValue = {
  navHidden: false,
  navTransparent: false,
  navType: 'auto',
  isMobile: null,
  isDesktop: null,
};

export const ThemeContext = createContext<ThemeContextValue | null>(null);
export const ScreenThemeContext = createContext<ScreenThemeContextValue | null>(null);

export function ThemeProvider({
  type,
  children,
}: {
  readonly type: ThemeType;
  readonly children?: ReactNode;
}) {
  return <ThemeContext value={type === 'light' ? lightTheme : darkTheme}>{children}</ThemeContext>;
}

export function DarkTheme({ children }: { readonly children?: ReactNode }) {
  return <ThemeProvider type="dark">{children}</ThemeProvider>;
}

export function LightTheme({ children }: { readonly children?: ReactNode }) {
  return <ThemeProvider type="light">{children}</ThemeProvider>;
}

export function CurrentTheme({ children }: { readonly children: (theme: Theme) => ReactNode }) {
  return children(useTheme());
}

interface ScreenThemeProps {
  readonly type: ThemeType;
  readonly navHidden?: boolean;
  readonly navTransparent?: boolean;
  readonly navType?: string;
  /** `false` for a screen that sets the status bar itself. */
  readonly updateStatusBar?: boolean;
  readonly children?: ReactNode;
}

let frontTheme: ThemeType | undefined;

/** Of the screen in front, for what lies over all screens. */
export const getFrontTheme = () => frontTheme;

/** The theme of one screen; it also sets the status bar whenever the screen comes to the front. */
export function ScreenTheme(props: ScreenThemeProps) {
  const { type, navHidden, navTransparent, navType, updateStatusBar, children } = props;
  const { width } = useWindowDimensions();

  useFocusEffect(() => {
    frontTheme = type;
    if (updateStatusBar !== false) setStatusBarStyle(type === 'light' ? 'dark' : 'light');
    setScreenBackgroundColor((type === 'light' ? lightColors : darkColors).bg);
  });

  const screenTheme: ScreenThemeContextValue = {
    navHidden: Boolean(navHidden),
    navTransparent: Boolean(navTransparent),
    navType: navType || 'auto',
    isMobile: width ? isMobileWidth(width) : null,
    isDesktop: width ? isDesktopWidth(width) : null,
  };

  return (
    <ScreenThemeContext value={screenTheme}>
      <ThemeProvider type={type}>{children}</ThemeProvider>
    </ScreenThemeContext>
  );
}

const joinedThemes = new WeakMap<ScreenThemeContextValue, WeakMap<ThemeContextValue, Theme>>();

/** The theme around the calling view. All views of a screen share one object. */
export function useTheme(): Theme {
  const theme = use(ThemeContext);
  const screenTheme = use(ScreenThemeContext) ?? defaultScreenTheme;
  if (!theme) throw new InvariantError('Missing theme context');

  let themesOfScreen = joinedThemes.get(screenTheme);
  if (!themesOfScreen) joinedThemes.set(screenTheme, (themesOfScreen = new WeakMap()));
  let joined = themesOfScreen.get(theme);
  if (!joined) themesOfScreen.set(theme, (joined = { ...screenTheme, ...theme }));
  return joined;
}

/** Colours the page behind the app in a browser; a phone has none. */
export function setScreenBackgroundColor(color: string) {
  if (typeof document !== 'undefined') document.body.style.backgroundColor = color;
}
