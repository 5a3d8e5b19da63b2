import { render } from '@testing-library/react';

import { setStatusBarStyle } from '@/platform/statusBar';

import { darkColors, lightColors } from './palette';
import { CurrentTheme, DarkTheme, LightTheme, ScreenTheme, type Theme } from './themes';

vi.mock('@/platform/statusBar', () => ({ setStatusBarStyle: vi.fn() }));

afterEach(() => void vi.restoreAllMocks());

test('a view outside any theme fails', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => render(<CurrentTheme>{() => null}</CurrentTheme>)).toThrow('Missing theme context');
});

test('the innermost theme gives the colours, the innermost screen the rest', () => {
  const themes: Theme[] = [];
  const keepTheme = (theme: Theme) => {
    themes.push(theme);
    return null;
  };
  render(
    <DarkTheme>
      <CurrentTheme>{keepTheme}</CurrentTheme>
      <ScreenTheme navTransparent type="dark">
        <LightTheme>
          <CurrentTheme>{keepTheme}</CurrentTheme>
        </LightTheme>
      </ScreenTheme>
    </DarkTheme>,
  );
  const outsideScreen = {
    navHidden: false,
    navTransparent: false,
    navType: 'auto',
    isMobile: null,
    isDesktop: null,
  };
  expect(themes[0]).toEqual({
    theme: 'dark',
    colors: darkColors,
    invertedColors: lightColors,
    ...outsideScreen,
  });
  expect(themes[1]).toMatchObject({
    theme: 'light',
    colors: lightColors,
    navTransparent: true,
    isMobile: true,
  });
});

test.each([
  { type: 'dark', updateStatusBar: undefined, gives: [['light']] },
  { type: 'light', updateStatusBar: undefined, gives: [['dark']] },
  { type: 'light', updateStatusBar: false, gives: [] },
] as const)('a $type screen sets the status bar to $gives', ({ type, updateStatusBar, gives }) => {
  vi.mocked(setStatusBarStyle).mockClear();
  render(<ScreenTheme type={type} updateStatusBar={updateStatusBar} />);
  expect(vi.mocked(setStatusBarStyle).mock.calls).toEqual(gives);
});
