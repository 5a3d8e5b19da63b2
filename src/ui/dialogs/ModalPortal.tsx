import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ComponentProps, type ContextType, use } from 'react';

import { SheetScreenContext, useScreenNavigation } from '@/core/screenNavigation';
import { navigationRef } from '@/navigation/router';
import { ScreenThemeContext, ThemeProvider, useTheme } from '@/ui/theme/themes';

import { Portal, useIsScreenPortal } from './Portal';

/** A portal whose content keeps the theme and the route of the place where it is declared, and finds the app's navigation. */
export function ModalPortal({ children, ...props }: ComponentProps<typeof Portal>) {
  const screenTheme = use(ScreenThemeContext);
  const route = use(NavigationRouteContext);
  const { theme } = useTheme();
  const screen = useScreenNavigation();
  const isOnScreen = useIsScreenPortal();
  // The container answers to what links, the router and focus hooks ask of a screen's navigation.
  const navigation = (navigationRef.current ?? undefined) as ContextType<typeof NavigationContext>;

  return (
    <Portal {...props}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>
          <SheetScreenContext value={isOnScreen ? screen : undefined}>
            <ScreenThemeContext value={screenTheme}>
              <ThemeProvider type={theme}>{children}</ThemeProvider>
            </ScreenThemeContext>
          </SheetScreenContext>
        </NavigationRouteContext>
      </NavigationContext>
    </Portal>
  );
}
