import type { ReactNode } from 'react';
import {
  type EdgeInsets,
  initialWindowMetrics,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';

/** Measures how far the device's own bars and cutouts reach into the window. Stands once, near the root. */
export function SafeAreaProviderCompat({ children }: { readonly children?: ReactNode }) {
  return <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>;
}

export function useAppInsets(): EdgeInsets {
  return useSafeAreaInsets();
}
