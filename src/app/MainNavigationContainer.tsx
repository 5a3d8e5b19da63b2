import { CommonActions, DarkTheme, type InitialState, NavigationContainer } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useNavigationRecord } from '@/app/address/useNavigationRecord';
import { askForFirstScreen } from '@/app/start/askAhead';
import { layOverQuestions } from '@/app/start/layOverQuestions';
import {
  getNativeLinking,
  getStateFromAddress,
  holdArrivals,
  type NativeLinking,
} from '@/app/start/nativeLinking';
import { fitNavState } from '@/app/start/savedNavState';
import type { AutoUpdateStatus } from '@/app/start/useAutoUpdater';
import { useStartUp } from '@/app/start/useStartUp';
import { useApiClient } from '@/core/AppContext';
import { noteChange } from '@/core/requests/changes';
import { MEANWHILE } from '@/core/requests/useReread';
import { getViewerProfile, isLoggedIn } from '@/core/session/session';
import { useSession, useSessionOrNull } from '@/core/session/SessionProvider';
import { useFeatureFlag } from '@/core/settings/featureFlags';
import { markFirstScreenShown } from '@/core/start/firstScreen';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { forgetFirstFeed } from '@/features/feed/screen/askForFirstFeed';
import { linkingRef, navigationRef } from '@/navigation/navigationRefs';
import { openState } from '@/navigation/paths/navigateToPath';
import { useLinksWait } from '@/navigation/waitingLinks';
import { onBackPress } from '@/platform/backButton';
import { onNetworkReturn } from '@/platform/network';
import { useAppStateReactivateListener } from '@/ui/loading/useAppStateReactivateListener';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import { RootStack } from './RootStack';
import { ScreenChangeShield } from './ScreenChangeShield';
import { useIsMember } from './useIsMember';

export { monitorPendingAutoUpdates } from '@/app/start/monitorPendingAutoUpdates';

interface MainNavigationContainerProps {
  readonly autoUpdateStatusRef: { readonly current: AutoUpdateStatus };
  /** Called once, when the first screen is about to show. */
  readonly onLoadingComplete: () => void;
}

/** All screens of the app, as soon as there is a session and all else that they need. */
export function MainNavigationContainer({
  autoUpdateStatusRef,
  onLoadingComplete,
}: MainNavigationContainerProps) {
  const session = useSessionOrNull();
  const hasSession = session !== null;
  const isMember = useIsMember();
  const { isReady, isWaitingForUpdate, navState, isByLink } = useStartUp(autoUpdateStatusRef);
  const linking = useMemo(() => getNativeLinking(isMember), [isMember]); // a new one subscribes anew
  const hasStartedRef = useRef(false);

  useLayoutEffect(() => {
    linkingRef.current = linking;
  }, [linking]);

  /** The screens that a run begins with: those that the member left, or a link's. After a logout there are none. */
  async function takeStartState(): Promise<InitialState | undefined> {
    if (hasStartedRef.current) return undefined;
    hasStartedRef.current = true;
    onLoadingComplete();
    const leftState = navState ? fitNavState(navState, isMember) : undefined;
    if (navState && !isByLink) return leftState;
    const address = await linking.getInitialURL();
    if (address === null) return leftState;
    const linkedState = getStateFromAddress(address, linking);
    return linkedState && isLoggedIn(session) && !isMember
      ? layOverQuestions(linkedState, leftState)
      : linkedState;
  }

  if (!hasSession || !isReady) {
    return <Spinner statusText={hasSession && isWaitingForUpdate ? t('checkingForUpdates') : undefined} />;
  }
  return <Screens isMember={isMember} linking={linking} takeStartState={takeStartState} />;
}

interface ScreensProps {
  readonly isMember: boolean;
  readonly linking: NativeLinking;
  readonly takeStartState: () => Promise<InitialState | undefined>;
}

function Screens({ isMember, linking, takeStartState }: ScreensProps) {
  const [start, setStart] = useState<{ readonly state: InitialState | undefined } | null>(null);
  const { record, recordChange } = useNavigationRecord();

  const isOnTheWayIn = isLoggedIn(useSession()) && !isMember;
  useLinksWait(isOnTheWayIn); // from the login to the last question

  const askAhead = useAskAhead();
  const begin = useEffectEvent(async () => {
    // A phone that can't say which link started the app must not keep the member from it.
    const state = await takeStartState().catch((error: unknown) => {
      console.log('Unable to restore state', error);
      return undefined;
    });
    askAhead(state).catch(reportError);
    return { state };
  });
  useEffect(() => {
    void begin().then(setStart);
  }, []);

  const isShown = start !== null;
  useEffect(() => {
    if (!isShown) return undefined;
    // The same on the phone and in a browser, where the navigator would take over the page's own history.
    return linking.subscribe((address) => {
      noteMeanwhile(); // a notification tells of something new
      const state = getStateFromAddress(address, linking);
      if (state) openState(state, linking.config);
    });
  }, [isShown, linking]);
  useAppStateReactivateListener(noteMeanwhile);
  useEffect(() => onNetworkReturn(noteMeanwhile), []);
  useEffect(() => onBackPress(goBack), []);

  if (!start) return <Spinner />;
  return (
    <>
      <NavigationContainer
        documentTitle={{ enabled: false }}
        initialState={start.state}
        onReady={() => {
          record(navigationRef.current?.getRootState());
          const hasPictures = navigationRef.current?.getCurrentRoute()?.name === 'feed-screen';
          markFirstScreenShown({ hasPictures });
        }}
        onStateChange={recordChange}
        onUnhandledAction={() => {}} // a route that the screens in use don't have: the member stays where they are
        ref={navigationRef}
        theme={DarkTheme}
      >
        <RootStack isMember={isMember} />
      </NavigationContainer>
      <ScreenChangeShield />
    </>
  );
}

const noteMeanwhile = () => noteChange(MEANWHILE);

/** Gives the action that asks for what the first screen will show, before that screen is drawn. */
function useAskAhead() {
  const apiClient = useApiClient();
  const session = useSession();
  const isMember = useIsMember();
  const isGrouped = useFeatureFlag('experimentalFeeds');

  return async (navState: InitialState | undefined) => {
    const viewer = getViewerProfile(session);
    if (!isMember || !viewer) forgetFirstFeed();
    else askForFirstScreen({ apiClient, navState, viewerSlug: viewer.slug, isGrouped });
  };
}

function goBack(): boolean {
  const navigation = navigationRef.current;
  if (!navigation?.canGoBack()) return goToFirstTab();
  navigation.goBack();
  return true;
}

/** In whichever tab the way back ends, the member leaves the app from the first one. */
function goToFirstTab(): boolean {
  let state = navigationRef.current?.getRootState();
  while (state && state.type !== 'tab') state = state.routes[state.index]?.state as typeof state;
  if (!state || state.index === 0) return false;

  const history = [{ type: 'route', key: state.routes[0]!.key }];
  const reset = CommonActions.reset({ ...state, index: 0, history });
  navigationRef.current?.dispatch({ ...reset, target: state.key });
  return true;
}

/** Fills the screen while the app starts. */
export function Spinner({ statusText }: { readonly statusText?: string }) {
  useEffect(holdArrivals, []);
  return (
    <View style={styles.spinner}>
      <ActivityIndicator color={darkColors.muted} />
      <View style={styles.status}>
        <Text color={darkColors.muted} size={14} weight={400}>
          {statusText || ' '}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  spinner: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: darkColors.bg },
  status: { paddingTop: 10 },
});
