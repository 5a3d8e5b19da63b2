import { type ComponentProps, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsMember } from '@/app/useIsMember';
import { t } from '@/core/texts/translations';
import { PortalProvider } from '@/ui/dialogs/Portal';
import { NiceError } from '@/ui/loading/NiceError';
import { NonFatalErrorBoundary } from '@/ui/loading/NonFatalErrorBoundary';
import { Nav } from '@/ui/navigation/Nav';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

interface ScreenBoundaryProps {
  /** What the screen is about. When it turns to something else, it starts anew. */
  readonly subject: readonly string[];
  readonly children: ReactNode;
}

/**
 * A screen that fails does so alone: the member tries again or goes back. Its sheets stay with it too: the next screen
 * covers them, and going back finds them where they were.
 */
export function ScreenBoundary({ subject, children }: ScreenBoundaryProps) {
  const [attempt, setAttempt] = useState(0);
  const [known, setKnown] = useState(subject);

  // Whose page it is, a screen may fill in by itself; that is no other subject, nor are two that change places.
  const latest = subject.map((value, index) => value || known[index]!);
  if (latest.some((value, index) => value !== known[index])) {
    setKnown(latest);
    if (latest.some((value, index) => known[index] && !known.includes(value))) setAttempt(attempt + 1);
  }

  return (
    <NonFatalErrorBoundary
      key={attempt}
      renderFallback={(error) => (
        <ScreenError buttonLabel={t('retry')} error={error} onButtonPress={() => setAttempt(attempt + 1)} />
      )}
      sendReport
    >
      <PortalProvider>{children}</PortalProvider>
    </NonFatalErrorBoundary>
  );
}

/** In the place of a screen that cannot show, with a way back. */
export function ScreenError(errorProps: ComponentProps<typeof NiceError>) {
  const isMember = useIsMember();
  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav backFallbackRoute={{ routeName: isMember ? 'root' : 'home' }} />
        <NiceError {...errorProps} />
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: darkColors.bg },
});
