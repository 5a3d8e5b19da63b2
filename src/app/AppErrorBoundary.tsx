import { Component, type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { isUnanswered } from '@/core/api/ApiError';
import { normalizeError } from '@/core/errors';
import { clearSavedAppState } from '@/core/storage/savedAppState';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { systemAlert } from '@/platform/systemAlert';
import { NiceError } from '@/ui/loading/NiceError';
import { useCatchUp } from '@/ui/loading/useCatchUp';
import { darkColors } from '@/ui/theme/palette';

import { holdArrivals, startAnew } from './start/nativeLinking';

interface AppErrorBoundaryProps {
  readonly initialError?: Error | null;
  readonly children?: ReactNode;
}

/** The last resort for what fails outside any screen: the whole app starts anew. */
export class AppErrorBoundary extends Component<AppErrorBoundaryProps, { readonly error: Error | null }> {
  override state = { error: this.props.initialError ?? null };

  static getDerivedStateFromError(error: unknown) {
    return { error: normalizeError(error) };
  }

  override componentDidMount() {
    if (this.props.initialError) reportError(this.props.initialError);
  }

  override componentDidCatch(error: unknown) {
    reportError(error);
  }

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;

    return <AppFailure error={error} />;
  }
}

function AppFailure({ error }: { readonly error: Error }) {
  useEffect(holdArrivals, []);
  // Opened without a network, the app starts by itself as soon as there is one.
  useCatchUp(() => {
    if (isUnanswered(error)) startAgain(error).catch(reportError);
  });
  return (
    <View style={styles.screen}>
      <NiceError buttonLabel={t('restartApp')} error={error} onButtonPress={() => restart(error)} />
    </View>
  );
}

async function startAgain(error: Error) {
  // Without a network no screen has failed: the link that opened the app, or what was open before, is still to come.
  if (!isUnanswered(error)) await clearSavedAppState(); // the screen that failed would only come back
  await startAnew();
}

async function restart(error: Error) {
  try {
    await startAgain(error);
  } catch (error) {
    reportError(error);
    systemAlert(t('somethingWentWrong'), t('restartAppFailed'));
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: darkColors.bg },
});
