import { NavigationContext } from '@react-navigation/native';
import { type ContextType, createContext, use } from 'react';

type Navigation = ContextType<typeof NavigationContext>;

/** For a sheet: the screen that it lies on. Its `NavigationContext` is the whole app's, which always is in front. */
export const SheetScreenContext = createContext<Navigation>(undefined);

/** What tells whether the calling view is in front, and when that changes; nothing outside a screen. */
export function useScreenNavigation(): Navigation {
  const navigation = use(NavigationContext);
  return use(SheetScreenContext) ?? navigation;
}
