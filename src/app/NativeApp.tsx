import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { FirstMotion } from '@/app/start/FirstMotion';
import { useAutoUpdater } from '@/app/start/useAutoUpdater';
import { isTablet, lockPortrait } from '@/platform/device';
import { GestureRoot } from '@/platform/GestureRoot';
import { setStatusBarStyle } from '@/platform/statusBar';

import { AppContainer } from './AppContainer';
import { MainNavigationContainer } from './MainNavigationContainer';

interface LaunchProps {
  readonly [name: string]: unknown;
  /** What the phone knows about an earlier launch that failed. */
  readonly exp?: { readonly errorRecovery?: unknown };
}

/** The app. */
export function NativeApp({ exp }: LaunchProps) {
  const autoUpdateStatusRef = useAutoUpdater({ errorRecovery: exp?.errorRecovery });
  const [loading, setLoading] = useState(true);

  useEffect(() => {
    setStatusBarStyle('light');
    // Null: the phone doesn't say.
    if (isTablet() === false) {
      lockPortrait().catch((error: unknown) => console.log('Failed to lock orientation', error));
    }
  }, []);

  function onLoadingComplete() {
    console.log('Loading complete');
    setLoading(false);
  }

  return (
    <GestureRoot style={styles.root}>
      <AppContainer loading={loading}>
        <MainNavigationContainer
          autoUpdateStatusRef={autoUpdateStatusRef}
          onLoadingComplete={onLoadingComplete}
        />
      </AppContainer>
      {loading ? null : <FirstMotion />}
    </GestureRoot>
  );
}

// Clipped: a browser would widen its page for a screen that slides in from the side.
const styles = StyleSheet.create({ root: { flex: 1, overflow: 'hidden' } });
