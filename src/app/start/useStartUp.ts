import type { InitialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useSessionContext } from '@/core/session/SessionProvider';
import { getSavedAppState } from '@/core/storage/savedAppState';
import { loadUnsent } from '@/core/storage/unsent';
import { initializeLocale } from '@/core/texts/translations';
import { useFontFiles } from '@/platform/fonts';
import { fontsLoadedRef } from '@/ui/theme/Text';

import bold from '../../../assets/fonts/Montserrat-Bold.ttf';
import light from '../../../assets/fonts/Montserrat-Light.ttf';
import medium from '../../../assets/fonts/Montserrat-Medium.ttf';
import regular from '../../../assets/fonts/Montserrat-Regular.ttf';
import semiBold from '../../../assets/fonts/Montserrat-SemiBold.ttf';
import { monitorPendingAutoUpdates } from './monitorPendingAutoUpdates';
import { getInitialUrl, holdLink, wasLeftAtSecret } from './nativeLinking';
import { isSignupUnderWay, readNavState } from './savedNavState';
import type { AutoUpdateStatus } from './useAutoUpdater';

const FONTS = {
  'Montserrat-Light': light,
  'Montserrat-Regular': regular,
  'Montserrat-Medium': medium,
  'Montserrat-SemiBold': semiBold,
  'Montserrat-Bold': bold,
};

type Restore =
  | { readonly status: 'restoring' }
  | ({ readonly status: 'complete' } & Pick<StartUp, 'navState' | 'isByLink'>);

interface StartUp {
  /** All is there but the answer about a new version. */
  readonly isWaitingForUpdate: boolean;
  readonly isReady: boolean;
  /** The screens that the member left, if they are to come back. */
  readonly navState: InitialState | null;
  /** A link has started the app. Only a signup that it would break off goes before it. */
  readonly isByLink: boolean;
}

/** What the app needs before its first screen, beside the session. It happens once in a run. */
export function useStartUp(autoUpdateStatusRef: { readonly current: AutoUpdateStatus }): StartUp {
  const areFontsReady = useFonts();
  const [isLocaleReady, setIsLocaleReady] = useState(false);
  const [restore, setRestore] = useState<Restore>({ status: 'restoring' });
  const [isUpdateWaitOver, setIsUpdateWaitOver] = useState(false);
  const { setOnboardingStatus } = useSessionContext();

  useEffect(() => {
    initializeLocale()
      .catch((error: unknown) => console.log('Unable to initialize locale', error))
      .finally(() => setIsLocaleReady(true));
  }, []);

  useEffect(() => {
    async function run() {
      const [{ hasSavedState, navState, isByLink }] = await Promise.all([restoreNavState(), loadUnsent()]);
      // By then the profile may have all that it needs, and the questions still go on.
      if (navState && isSignupUnderWay(navState)) setOnboardingStatus('incomplete');
      setRestore({ status: 'complete', navState, isByLink });
      // Somebody who was here before should not have to wait.
      if (!hasSavedState) await monitorPendingAutoUpdates(autoUpdateStatusRef);
      setIsUpdateWaitOver(true);
    }
    void run();
  }, [autoUpdateStatusRef, setOnboardingStatus]);

  const isAllElseReady = areFontsReady && isLocaleReady && restore.status === 'complete';
  return {
    isWaitingForUpdate: isAllElseReady && !isUpdateWaitOver,
    isReady: isAllElseReady && isUpdateWaitOver,
    navState: restore.status === 'complete' ? restore.navState : null,
    isByLink: restore.status === 'complete' && restore.isByLink,
  };
}

type SavedScreens = Pick<StartUp, 'navState' | 'isByLink'> & { readonly hasSavedState: boolean };

async function restoreNavState(): Promise<SavedScreens> {
  let hasSavedState = false;
  try {
    const saved = await getSavedAppState();
    if (!saved) return { hasSavedState, isByLink: false, navState: null };

    hasSavedState = true;
    console.log('Loaded saved state', { savedAt: saved.savedAt });
    if (saved.heldLink) holdLink(saved.heldLink);
    const navState = readNavState(saved.navState);
    // If the phone can't say, the start goes by the link, if there is one.
    const isByLink = navState !== null && (await isLinkNewer(navState, saved.savedAt).catch(() => true));
    if (!isByLink || isSignupUnderWay(navState)) return { hasSavedState, isByLink, navState };
    console.log('Skipping nav state restore'); // the link decides what the member sees
  } catch (error) {
    console.log('Unable to restore state', error);
  }
  return { hasSavedState, isByLink: false, navState: null };
}

/** Whether a link, or a notification, was pressed after these screens were left. Older ones have been opened. */
async function isLinkNewer(navState: InitialState, savedAt: number): Promise<boolean> {
  const [address, , pressedAt] = await getInitialUrl();
  return address !== null && (pressedAt > savedAt || wasLeftAtSecret(navState, address));
}

/** True when the fonts are there, or will not come. */
export function useFonts(): boolean {
  const { loaded, error } = useFontFiles(FONTS);

  useEffect(() => {
    if (loaded) fontsLoadedRef.current = true;
    if (error) console.log('Unable to load fonts', error);
  }, [loaded, error]);

  return loaded || error !== null;
}
